// What the steps of a loan's journey are made of. It loads with the first of them.
export { ApplicationFormCubit } from './application/ApplicationFormCubit.ts';
export { FormUpdates, FormUpdatesToken } from './application/FormUpdates.ts';
export { LoanSharedFormManager, LoanSharedFormManagerToken } from './application/LoanSharedFormManager.ts';
export { LoanStepCubit, type LoanStepState } from './application/LoanStepCubit.ts';
export type { DirectFlowData } from './domain/DirectFlowData.ts';
export { AccountVerification } from './domain/elements/AccountVerification.ts';
export {
  AdditionalDocumentSelectionItem,
  AdditionalDocuments,
  type AdditionalDocumentType,
  documentTypes,
} from './domain/elements/AdditionalDocuments.ts';
export { Address } from './domain/elements/Address.ts';
export { ApplicationForm } from './domain/elements/ApplicationForm.ts';
export { CodeListItem, ConditionableElement } from './domain/elements/CodeListItem.ts';
export { CodeValue } from './domain/elements/CodeValue.ts';
export { CompletedElement } from './domain/elements/CompletedElement.ts';
export { Image } from './domain/elements/Image.ts';
export { LocalizedText, LocalizedTextItem } from './domain/elements/LocalizedText.ts';
export { SelectionItemBase } from './domain/elements/SelectionItemBase.ts';
export { UpdateableBase, WaitingForm } from './domain/elements/WaitingForm.ts';
export { firstErrorOf, getErrors } from './domain/getErrors.ts';
export { isInVerification } from './domain/isInVerification.ts';
export { joinDocuments } from './domain/pos/joinDocuments.ts';
export type { StepResult } from './domain/StepResult.ts';
export { rulesOf, type StepRules } from './domain/StepRules.ts';
export { signatureNews } from './domain/signatureNews.ts';
export { type SharedLoanEvent, sharedLoanTracking } from './infrastructure/TiroLoanSharedTrackingService.ts';
export { AccountVerificationView } from './presentation/accountVerification/AccountVerificationView.tsx';
export { documentTexts } from './presentation/additionalDocuments/documentTexts.ts';
export { DirectFlowContext } from './presentation/DirectFlow.ts';
export { DisclaimerWidget } from './presentation/DisclaimerWidget.tsx';
export { JourneyForm } from './presentation/JourneyForm.tsx';
export { leaveStep } from './presentation/leaveStep.ts';
export { showOtpConsent } from './presentation/otpFlow/showOtpConsent.ts';
export { PictureSection } from './presentation/PictureSection.tsx';
export type { SectionProps } from './presentation/SectionProps.ts';
export { StepSection } from './presentation/StepSection.tsx';
export { ContinueButton } from './presentation/steps/ContinueButton.tsx';
export { StepFrame } from './presentation/steps/StepFrame.tsx';
export { useElementErrors } from './presentation/useElementErrors.ts';
export { usePhaseChange } from './presentation/usePhaseChange.ts';
export { useWaiting } from './presentation/waiting/useWaiting.ts';
export { WaitingPage } from './presentation/waiting/WaitingPage.tsx';
export { registerLoanForms } from './registerLoanForms.ts';
