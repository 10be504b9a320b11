/*
 * Reports what customers do on the card and selfie screens, under a name that depends on their
 * journey. Two tables hold a pair of event names for each step, and trackCapture picks one of the
 * pair by the journey type at the moment of the call. A step without a name in that journey is
 * dropped silently, so the screens can report their steps without asking which journey they serve.
 */
import type { ServiceLocator } from 'sarvo_core';
import { GlobalTrackingProperties } from 'sarvo_shared_core';
import { trackingOf } from 'tiro_tracking';
import { type CaptureEvent, captureEvents } from './captureEvents.ts';

/** An event as it is called in an application for a loan, if there, and in the signature of a contract. */
type Names = readonly [loan: CaptureEvent | undefined, signature: CaptureEvent | undefined];

/**
 * CardCapture builds some of these keys from the side and an action, as in `${side}View`, so each
 * side needs its View, Confirm, Retake and Exit. From timeoutView on, both journeys share one
 * name.
 */
const card = {
  instructionView: ['loanOriginationIdCardInstructionsView', 'externalSignatureIdCardInstructionPageView'],
  instructionClick: ['loanOriginationIdCardInstructionsClick', 'externalSignatureIdCardInstructionPageClick'],
  instructionExit: [undefined, 'externalSignatureIdCardInstructionPageExit'],
  frontView: ['loanOriginationIdCardFrontView', 'externalSignatureIdCardFrontView'],
  frontConfirm: ['loanOriginationIdCardFrontClick', 'externalSignatureIdCardFrontClick'],
  frontRetake: ['loanOriginationIdCardFrontRetake', 'externalSignatureIdCardFrontRetake'],
  frontExit: [undefined, 'externalSignatureIdCardFrontExit'],
  backView: ['loanOriginationIdCardBackView', 'externalSignatureIdCardBackView'],
  backConfirm: ['loanOriginationIdCardBackClick', 'externalSignatureIdCardBackClick'],
  backRetake: [undefined, 'externalSignatureIdCardBackRetake'],
  backExit: [undefined, 'externalSignatureIdCardBackExit'],
  timeoutView: ['loanOriginationPopupTimeoutView', 'loanOriginationPopupTimeoutView'],
  timeoutClick: ['loanOriginationPopupTimeoutClick', 'loanOriginationPopupTimeoutClick'],
  loadingView: ['loanOriginationIdCardLoadingScreenView', 'loanOriginationIdCardLoadingScreenView'],
  detailsView: ['loanOriginationIdCardVerifyDetailsView', 'loanOriginationIdCardVerifyDetailsView'],
  detailsConfirm: ['loanOriginationIdCardVerifyDetailsClick', 'loanOriginationIdCardVerifyDetailsClick'],
} as const satisfies Readonly<Record<string, Names>>;

const selfie = {
  instructionView: ['loanOriginationSelfieInstructionPageView', 'externalSignatureSelfieInstructionPageView'],
  instructionClick: [
    'loanOriginationSelfieInstructionPageClick',
    'externalSignatureSelfieInstructionPageClick',
  ],
  instructionExit: [undefined, 'externalSignatureSelfieInstructionPageExit'],
  previewView: ['loanOriginationSelfiePageView', 'externalSignatureSelfiePageView'],
  previewConfirm: ['loanOriginationSelfiePageClick', 'externalSignatureSelfiePageClick'],
  previewRetake: ['loanOriginationSelfiePageRetake', 'externalSignatureSelfiePageRetake'],
  previewExit: [undefined, 'externalSignatureSelfiePageExit'],
} as const satisfies Readonly<Record<string, Names>>;

function trackCapture(di: ServiceLocator, names: Names, property?: string): void {
  // Whatever is not EXTERNAL_SIGNATURE counts as a loan. For frontExit a loan reads index 0, finds
  // undefined and sends nothing, while a signature reads index 1 and sends
  // externalSignatureIdCardFrontExit.
  const isSignature = di.get(GlobalTrackingProperties).journeyType === 'EXTERNAL_SIGNATURE';
  const event = names[isSignature ? 1 : 0];
  if (event) trackingOf(di, captureEvents, { Prop_property_type: property }).track(event);
}

/**
 * The name must be a key of the table, so a misspelt step doesn't compile.
 */
export const trackCard = (di: ServiceLocator, name: keyof typeof card, property?: string): void =>
  trackCapture(di, card[name], property);

export const trackSelfie = (di: ServiceLocator, name: keyof typeof selfie): void =>
  trackCapture(di, selfie[name]);
