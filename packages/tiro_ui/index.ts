export { AutofillHintsHelper } from './inputs/AutofillHintsHelper.ts';
export { TiroPhoneTextField } from './inputs/TiroPhoneTextField.tsx';
