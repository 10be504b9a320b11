// What the steps of a loan's journey are made of. It loads with the first of them.
export { ApplicationFormCubit } from './application/ApplicationFormCubit.ts';
export { LoanJourney } from './application/LoanJourney.ts';
export { LoanStepCubit, type LoanStepState } from './application/LoanStepCubit.ts';
export { OpenJourneys, OpenJourneysToken } from './application/OpenJourneys.ts';
export type { DirectFlowData } from './domain/DirectFlowData.ts';
export { AccountVerification } from './domain/elements/AccountVerification.ts';
export { AdditionalDocumentSelectionItem } from './domain/elements/AdditionalDocuments.ts';
export { Address } from './domain/elements/Address.ts';
export { ApplicationForm } from './domain/elements/ApplicationForm.ts';
export { CodeListItem } from './domain/elements/CodeListItem.ts';
export { CodeValue } from './domain/elements/CodeValue.ts';
export { CompletedElement } from './domain/elements/CompletedElement.ts';
export { Image } from './domain/elements/Image.ts';
export { LocalizedText } from './domain/elements/LocalizedText.ts';
export { SelectionItemBase } from './domain/elements/SelectionItemBase.ts';
export { UpdateableBase, WaitingForm } from './domain/elements/WaitingForm.ts';
export { firstErrorOf, getErrors } from './domain/getErrors.ts';
export { isInVerification } from './domain/isInVerification.ts';
export { joinDocuments } from './domain/pos/joinDocuments.ts';
export type { StepResult } from './domain/StepResult.ts';
export type { StepRules } from './domain/StepRules.ts';
export {
  type SharedLoanEvent,
  sharedLoanEvents,
  signatureJourney,
} from './infrastructure/sharedLoanEvents.ts';
export { AccountVerificationView } from './presentation/accountVerification/AccountVerificationView.tsx';
export { documentTexts } from './presentation/additionalDocuments/documentTexts.ts';
export { DirectFlowContext } from './presentation/DirectFlow.ts';
export { DisclaimerWidget } from './presentation/DisclaimerWidget.tsx';
export { JourneyForm } from './presentation/JourneyForm.tsx';
export { JourneyFrame, useJourney } from './presentation/JourneyFrame.tsx';
export { journeyEvents } from './presentation/journeyEvents.ts';
export { leaveStep } from './presentation/leaveStep.ts';
export { showOtpConsent } from './presentation/otpFlow/showOtpConsent.ts';
export { PictureSection } from './presentation/PictureSection.tsx';
export { StepSection } from './presentation/StepSection.tsx';
export { StepFrame } from './presentation/steps/StepFrame.tsx';
export { useElementErrors } from './presentation/useElementErrors.ts';
export { useOwnJourney } from './presentation/useOwnJourney.ts';
export { usePhaseChange } from './presentation/usePhaseChange.ts';
export { useWayOut } from './presentation/useWayOut.ts';
export { useWaiting } from './presentation/waiting/useWaiting.ts';
export { WaitingPage } from './presentation/waiting/WaitingPage.tsx';
