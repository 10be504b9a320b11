import type { ServiceLocator } from 'sarvo_core';
import { type CaptureEvent, type CaptureEvents, trackCapture } from '../trackCapture.ts';

/** Called alike in both. */
const both = (event: CaptureEvent): CaptureEvents => [event, event];

const events = {
  instructionView: [
    ['loanOriginationIdCardInstructionsView', 'screen_view', 'view', 'loan_origination_instruction_id_card'],
    [
      'externalSignatureIdCardInstructionPageView',
      'screen_view',
      'view',
      'external_signature_id_card_instructions',
    ],
  ],
  instructionClick: [
    ['loanOriginationIdCardInstructionsClick', 'loan_origination_instruction_id_card', 'click', 'scan_id'],
    [
      'externalSignatureIdCardInstructionPageClick',
      'external_signature_id_card_instructions',
      'click',
      'scan_id',
    ],
  ],
  instructionExit: [
    undefined,
    [
      'externalSignatureIdCardInstructionPageExit',
      'external_signature_id_card_instructions',
      'click',
      'back',
    ],
  ],
  frontView: [
    ['loanOriginationIdCardFrontView', 'screen_view', 'view', 'loan_origination_id_card_front'],
    ['externalSignatureIdCardFrontView', 'screen_view', 'view', 'external_signature_id_card_front'],
  ],
  frontConfirm: [
    ['loanOriginationIdCardFrontClick', 'loan_origination_id_card_front', 'click', 'confirm'],
    ['externalSignatureIdCardFrontClick', 'external_signature_id_card_front', 'click', 'confirm'],
  ],
  frontRetake: [
    ['loanOriginationIdCardFrontRetake', 'loan_origination_id_card_front', 'click', 'retake'],
    ['externalSignatureIdCardFrontRetake', 'external_signature_id_card_front', 'click', 'retake'],
  ],
  frontExit: [
    undefined,
    ['externalSignatureIdCardFrontExit', 'external_signature_id_card_front', 'click', 'exit'],
  ],
  backView: [
    ['loanOriginationIdCardBackView', 'screen_view', 'view', 'loan_origination_id_card_back'],
    ['externalSignatureIdCardBackView', 'screen_view', 'view', 'external_signature_id_card_back'],
  ],
  backConfirm: [
    ['loanOriginationIdCardBackClick', 'loan_origination_id_card_back', 'click', 'confirm'],
    ['externalSignatureIdCardBackClick', 'external_signature_id_card_back', 'click', 'confirm'],
  ],
  backRetake: [
    undefined,
    ['externalSignatureIdCardBackRetake', 'external_signature_id_card_back', 'click', 'retake'],
  ],
  backExit: [
    undefined,
    ['externalSignatureIdCardBackExit', 'external_signature_id_card_back', 'click', 'exit'],
  ],
  timeoutView: both([
    'loanOriginationPopupTimeoutView',
    'loan_origination_id_card_loading_screen',
    'view',
    'pop_up_error_timeout',
  ]),
  timeoutClick: both([
    'loanOriginationPopupTimeoutClick',
    'loan_origination_id_card_loading_screen',
    'click',
    'pop_up_error_timeout_resubmit',
  ]),
  detailsLoadingView: both([
    'loanOriginationIdCardLoadingScreenView',
    'screen_view',
    'view',
    'loan_origination_id_card_loading_screen',
  ]),
  detailsView: both([
    'loanOriginationIdCardVerifyDetailsView',
    'screen_view',
    'view',
    'loan_origination_id_card_verify_details',
  ]),
  detailsConfirm: both([
    'loanOriginationIdCardVerifyDetailsClick',
    'loan_origination_id_card_verify_details',
    'click',
    'confirm',
  ]),
} as const satisfies Readonly<Record<string, CaptureEvents>>;

export const trackCard = (di: ServiceLocator, name: keyof typeof events, property?: string): void =>
  trackCapture(di, events[name], property === undefined ? undefined : { Prop_property_type: property });
