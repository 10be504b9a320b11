// What the steps of a loan's journey are made of. It loads with the first of them.
export { ApplicationFormCubit } from './application/ApplicationFormCubit.ts';
export { LoanSharedFormManager, LoanSharedFormManagerToken } from './application/LoanSharedFormManager.ts';
export { LoanStepCubit, type LoanStepState } from './application/LoanStepCubit.ts';
export { AccountVerification } from './domain/elements/AccountVerification.ts';
export { ApplicationForm, CompletedElement } from './domain/elements/ApplicationForm.ts';
export { CodeListItem } from './domain/elements/CodeListItem.ts';
export { LocalizedText, LocalizedTextItem } from './domain/elements/LocalizedText.ts';
export { getErrors } from './domain/getErrors.ts';
export { DirectFlowContext, type DirectFlowData } from './presentation/DirectFlow.ts';
export { PictureSection } from './presentation/PictureSection.tsx';
export type { SectionProps, StepResult } from './presentation/SectionProps.ts';
export { StepSection } from './presentation/StepSection.tsx';
export { useElementErrors } from './presentation/useElementErrors.ts';
export { registerLoanForms } from './registerLoanForms.ts';
