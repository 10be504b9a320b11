/*
 * Maps the names of tracking events in the card and selfie steps to what is reported for them. The
 * table is grouped by screen, and the type at the end is derived from it, so that code which sends
 * events can be checked against the same list. Two journeys run side by side in it, loan
 * origination and external signature, with separate names for the same kind of step.
 */
import { type EventOf, eventTable } from 'tiro_tracking';

/**
 * An entry is either a plain action, such as 'confirm', or a pair of 'view' and what was seen.
 * Each target under screen_view is also the key of the group that holds the actions of that
 * screen, so both places must change together. The word order differs between the journeys:
 * loan_origination_instruction_id_card stands beside external_signature_id_card_instructions. The
 * timeout pop-up has its view in the group of the loading screen, not under screen_view.
 */
export const captureEvents = eventTable(
  {
    screen_view: {
      loanOriginationIdCardInstructionsView: ['view', 'loan_origination_instruction_id_card'],
      externalSignatureIdCardInstructionPageView: ['view', 'external_signature_id_card_instructions'],
      loanOriginationIdCardFrontView: ['view', 'loan_origination_id_card_front'],
      externalSignatureIdCardFrontView: ['view', 'external_signature_id_card_front'],
      loanOriginationIdCardBackView: ['view', 'loan_origination_id_card_back'],
      externalSignatureIdCardBackView: ['view', 'external_signature_id_card_back'],
      loanOriginationIdCardLoadingScreenView: ['view', 'loan_origination_id_card_loading_screen'],
      loanOriginationIdCardVerifyDetailsView: ['view', 'loan_origination_id_card_verify_details'],
      loanOriginationSelfieInstructionPageView: ['view', 'loan_origination_instruction_selfie'],
      externalSignatureSelfieInstructionPageView: ['view', 'external_signature_selfie_instructions'],
      loanOriginationSelfiePageView: ['view', 'loan_origination_selfie_page'],
      externalSignatureSelfiePageView: ['view', 'external_signature_selfie_page'],
    },
    loan_origination_instruction_id_card: {
      loanOriginationIdCardInstructionsClick: 'scan_id',
    },
    external_signature_id_card_instructions: {
      externalSignatureIdCardInstructionPageClick: 'scan_id',
      externalSignatureIdCardInstructionPageExit: 'back',
    },
    loan_origination_id_card_front: {
      loanOriginationIdCardFrontClick: 'confirm',
      loanOriginationIdCardFrontRetake: 'retake',
    },
    external_signature_id_card_front: {
      externalSignatureIdCardFrontClick: 'confirm',
      externalSignatureIdCardFrontRetake: 'retake',
      externalSignatureIdCardFrontExit: 'exit',
    },
    loan_origination_id_card_back: {
      loanOriginationIdCardBackClick: 'confirm',
    },
    external_signature_id_card_back: {
      externalSignatureIdCardBackClick: 'confirm',
      externalSignatureIdCardBackRetake: 'retake',
      externalSignatureIdCardBackExit: 'exit',
    },
    loan_origination_id_card_loading_screen: {
      loanOriginationPopupTimeoutView: ['view', 'pop_up_error_timeout'],
      loanOriginationPopupTimeoutClick: 'pop_up_error_timeout_resubmit',
    },
    loan_origination_id_card_verify_details: {
      loanOriginationIdCardVerifyDetailsClick: 'confirm',
    },
    loan_origination_instruction_selfie: {
      loanOriginationSelfieInstructionPageClick: 'take_selfie',
    },
    external_signature_selfie_instructions: {
      externalSignatureSelfieInstructionPageClick: 'take_selfie',
      externalSignatureSelfieInstructionPageExit: 'back',
    },
    loan_origination_selfie_page: {
      loanOriginationSelfiePageClick: 'confirm',
      loanOriginationSelfiePageRetake: 'retake',
    },
    external_signature_selfie_page: {
      externalSignatureSelfiePageClick: 'confirm',
      externalSignatureSelfiePageRetake: 'retake',
      externalSignatureSelfiePageExit: 'exit',
    },
  },
  { isOfJourney: true },
);
/**
 * Follows the table by itself: an event that is added, renamed or removed above changes this type
 * without a second list to maintain.
 */
export type CaptureEvent = EventOf<typeof captureEvents>;
