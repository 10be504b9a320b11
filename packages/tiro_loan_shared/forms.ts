// What the steps of a loan's journey are made of. It loads with the first of them.
export { LoanSharedFormManager, LoanSharedFormManagerToken } from './application/LoanSharedFormManager.ts';
export { LocalizedText, LocalizedTextItem } from './domain/elements/LocalizedText.ts';
export { getErrors } from './domain/getErrors.ts';
export { useElementErrors } from './presentation/useElementErrors.ts';
export { registerLoanForms } from './registerLoanForms.ts';
