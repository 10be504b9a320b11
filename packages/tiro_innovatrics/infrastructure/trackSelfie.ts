/*
 * Reports the steps of the selfie screens. A step's name leads to a pair of events, the loan
 * application's first and the signature's second, and the pair goes to trackCapture together with
 * the locator.
 */
import type { ServiceLocator } from 'sarvo_core';
import { type CaptureEvents, trackCapture } from './trackCapture.ts';

/**
 * The place within a pair tells the journey, so undefined has to stay where a loan has no event,
 * as on leaving the instruction or the preview. Each event starts with its own name. A view then
 * has screen_view in second place and the screen last; a click has the screen in second place and
 * what was pressed last, so a screen's name must be the same in both.
 */
const events = {
  instructionView: [
    [
      'loanOriginationSelfieInstructionPageView',
      'screen_view',
      'view',
      'loan_origination_instruction_selfie',
    ],
    [
      'externalSignatureSelfieInstructionPageView',
      'screen_view',
      'view',
      'external_signature_selfie_instructions',
    ],
  ],
  instructionClick: [
    [
      'loanOriginationSelfieInstructionPageClick',
      'loan_origination_instruction_selfie',
      'click',
      'take_selfie',
    ],
    [
      'externalSignatureSelfieInstructionPageClick',
      'external_signature_selfie_instructions',
      'click',
      'take_selfie',
    ],
  ],
  instructionExit: [
    undefined,
    ['externalSignatureSelfieInstructionPageExit', 'external_signature_selfie_instructions', 'click', 'back'],
  ],
  previewView: [
    ['loanOriginationSelfiePageView', 'screen_view', 'view', 'loan_origination_selfie_page'],
    ['externalSignatureSelfiePageView', 'screen_view', 'view', 'external_signature_selfie_page'],
  ],
  previewConfirm: [
    ['loanOriginationSelfiePageClick', 'loan_origination_selfie_page', 'click', 'confirm'],
    ['externalSignatureSelfiePageClick', 'external_signature_selfie_page', 'click', 'confirm'],
  ],
  previewRetake: [
    ['loanOriginationSelfiePageRetake', 'loan_origination_selfie_page', 'click', 'retake'],
    ['externalSignatureSelfiePageRetake', 'external_signature_selfie_page', 'click', 'retake'],
  ],
  previewExit: [
    undefined,
    ['externalSignatureSelfiePageExit', 'external_signature_selfie_page', 'click', 'exit'],
  ],
} as const satisfies Readonly<Record<string, CaptureEvents>>;

export const trackSelfie = (di: ServiceLocator, name: keyof typeof events): void =>
  trackCapture(di, events[name]);
