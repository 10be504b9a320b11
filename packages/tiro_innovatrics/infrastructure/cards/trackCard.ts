/*
 * Holds the analytics events of the identity card screens and sends one by its name. Each name
 * leads to a pair: first the event for loan origination, then the one for an external signature.
 * The whole pair goes to trackCapture, which is left to deal with the two, so callers name only
 * what happened and not in which flow.
 */
import type { ServiceLocator } from 'sarvo_core';
import { type CaptureEvent, type CaptureEvents, trackCapture } from '../trackCapture.ts';

/** Called alike in both. */
const both = (event: CaptureEvent): CaptureEvents => [event, event];

/**
 * The order within a pair matters, as nothing but the position tells the flows apart. An undefined
 * in first place means that loan origination has no event for that step, as with instructionExit
 * and backRetake; it must stay there to keep the second in its place. Within an event come its
 * name, then 'view' or 'click'. Page views go on with 'screen_view' and the screen, clicks with
 * the screen and what was pressed. timeoutView is a view too, but names the loading screen and
 * then the pop-up.
 */
const events = {
  instructionView: [
    ['loanOriginationIdCardInstructionsView', 'view', 'screen_view', 'loan_origination_instruction_id_card'],
    [
      'externalSignatureIdCardInstructionPageView',
      'view',
      'screen_view',
      'external_signature_id_card_instructions',
    ],
  ],
  instructionClick: [
    ['loanOriginationIdCardInstructionsClick', 'click', 'loan_origination_instruction_id_card', 'scan_id'],
    [
      'externalSignatureIdCardInstructionPageClick',
      'click',
      'external_signature_id_card_instructions',
      'scan_id',
    ],
  ],
  instructionExit: [
    undefined,
    [
      'externalSignatureIdCardInstructionPageExit',
      'click',
      'external_signature_id_card_instructions',
      'back',
    ],
  ],
  frontView: [
    ['loanOriginationIdCardFrontView', 'view', 'screen_view', 'loan_origination_id_card_front'],
    ['externalSignatureIdCardFrontView', 'view', 'screen_view', 'external_signature_id_card_front'],
  ],
  frontConfirm: [
    ['loanOriginationIdCardFrontClick', 'click', 'loan_origination_id_card_front', 'confirm'],
    ['externalSignatureIdCardFrontClick', 'click', 'external_signature_id_card_front', 'confirm'],
  ],
  frontRetake: [
    ['loanOriginationIdCardFrontRetake', 'click', 'loan_origination_id_card_front', 'retake'],
    ['externalSignatureIdCardFrontRetake', 'click', 'external_signature_id_card_front', 'retake'],
  ],
  frontExit: [
    undefined,
    ['externalSignatureIdCardFrontExit', 'click', 'external_signature_id_card_front', 'exit'],
  ],
  backView: [
    ['loanOriginationIdCardBackView', 'view', 'screen_view', 'loan_origination_id_card_back'],
    ['externalSignatureIdCardBackView', 'view', 'screen_view', 'external_signature_id_card_back'],
  ],
  backConfirm: [
    ['loanOriginationIdCardBackClick', 'click', 'loan_origination_id_card_back', 'confirm'],
    ['externalSignatureIdCardBackClick', 'click', 'external_signature_id_card_back', 'confirm'],
  ],
  backRetake: [
    undefined,
    ['externalSignatureIdCardBackRetake', 'click', 'external_signature_id_card_back', 'retake'],
  ],
  backExit: [
    undefined,
    ['externalSignatureIdCardBackExit', 'click', 'external_signature_id_card_back', 'exit'],
  ],
  timeoutView: both([
    'loanOriginationPopupTimeoutView',
    'view',
    'loan_origination_id_card_loading_screen',
    'pop_up_error_timeout',
  ]),
  timeoutClick: both([
    'loanOriginationPopupTimeoutClick',
    'click',
    'loan_origination_id_card_loading_screen',
    'pop_up_error_timeout_resubmit',
  ]),
  detailsLoadingView: both([
    'loanOriginationIdCardLoadingScreenView',
    'view',
    'screen_view',
    'loan_origination_id_card_loading_screen',
  ]),
  detailsView: both([
    'loanOriginationIdCardVerifyDetailsView',
    'view',
    'screen_view',
    'loan_origination_id_card_verify_details',
  ]),
  detailsConfirm: both([
    'loanOriginationIdCardVerifyDetailsClick',
    'click',
    'loan_origination_id_card_verify_details',
    'confirm',
  ]),
} as const satisfies Readonly<Record<string, CaptureEvents>>;

/**
 * The name is checked against the keys of events, so a misspelt one does not compile. Without a
 * property no extra object is passed at all; an empty text is still a property and is sent as
 * Prop_property_type.
 */
export const trackCard = (di: ServiceLocator, name: keyof typeof events, property?: string): void =>
  trackCapture(di, events[name], property === undefined ? undefined : { Prop_property_type: property });
