/*
 * Holds the analytics events of the selfie screens, from the instructions to the preview, and
 * sends one by its name. Each name has a pair of events, for loan origination and for an external
 * signature, and trackCapture receives both.
 */
import type { ServiceLocator } from 'sarvo_core';
import { type CaptureEvents, trackCapture } from '../trackCapture.ts';

/**
 * Loan origination always comes first. Where it has no event, as on leaving the instructions or
 * the preview, an undefined keeps its place, so that the external one stays second.
 */
const events = {
  instructionView: [
    [
      'loanOriginationSelfieInstructionPageView',
      'view',
      'screen_view',
      'loan_origination_instruction_selfie',
    ],
    [
      'externalSignatureSelfieInstructionPageView',
      'view',
      'screen_view',
      'external_signature_selfie_instructions',
    ],
  ],
  instructionClick: [
    [
      'loanOriginationSelfieInstructionPageClick',
      'click',
      'loan_origination_instruction_selfie',
      'take_selfie',
    ],
    [
      'externalSignatureSelfieInstructionPageClick',
      'click',
      'external_signature_selfie_instructions',
      'take_selfie',
    ],
  ],
  instructionExit: [
    undefined,
    ['externalSignatureSelfieInstructionPageExit', 'click', 'external_signature_selfie_instructions', 'back'],
  ],
  previewView: [
    ['loanOriginationSelfiePageView', 'view', 'screen_view', 'loan_origination_selfie_page'],
    ['externalSignatureSelfiePageView', 'view', 'screen_view', 'external_signature_selfie_page'],
  ],
  previewConfirm: [
    ['loanOriginationSelfiePageClick', 'click', 'loan_origination_selfie_page', 'confirm'],
    ['externalSignatureSelfiePageClick', 'click', 'external_signature_selfie_page', 'confirm'],
  ],
  previewRetake: [
    ['loanOriginationSelfiePageRetake', 'click', 'loan_origination_selfie_page', 'retake'],
    ['externalSignatureSelfiePageRetake', 'click', 'external_signature_selfie_page', 'retake'],
  ],
  previewExit: [
    undefined,
    ['externalSignatureSelfiePageExit', 'click', 'external_signature_selfie_page', 'exit'],
  ],
} as const satisfies Readonly<Record<string, CaptureEvents>>;

/**
 * Takes only names that are keys of events, and unlike the cards has no extra property to send.
 */
export const trackSelfie = (di: ServiceLocator, name: keyof typeof events): void =>
  trackCapture(di, events[name]);
