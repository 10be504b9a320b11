import type { ServiceLocator } from 'sarvo_core';
import {
  EventTrackingService,
  GlobalTrackingProperties,
  type SarvoEvent,
  SarvoTrackingService,
} from 'sarvo_shared_core';

type Event = readonly [event: SarvoEvent, category: string, action: 'view' | 'click', label: string];

/** Each as it is called in an application for a loan, if there, and in the signature of a contract. */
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
} as const satisfies Readonly<Record<string, readonly [loan: Event | undefined, signature: Event]>>;

export function trackSelfie(di: ServiceLocator, name: keyof typeof events): void {
  const isSignature = di.get(GlobalTrackingProperties).journeyType === 'EXTERNAL_SIGNATURE';
  const found = events[name][isSignature ? 1 : 0];
  if (found === undefined) return;
  const [event, category, action, label] = found;
  new SarvoTrackingService(di.get(EventTrackingService)).trackAnalyticsEvent({
    event,
    category,
    action,
    label,
  });
}
