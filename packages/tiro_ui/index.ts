export { AutofillHintsHelper } from './inputs/AutofillHintsHelper.ts';
export { IActivityReport } from './inputs/IActivityReport.ts';
export { TiroInputText } from './inputs/TiroInputText.tsx';
export { TiroInputTextCurrency } from './inputs/TiroInputTextCurrency.tsx';
export { TiroPhoneTextField } from './inputs/TiroPhoneTextField.tsx';
export { TiroSecureInputText } from './inputs/TiroSecureInputText.tsx';
