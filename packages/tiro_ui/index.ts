/** The kit's fields, by the names that the app's screens have for them. */
export {
  InputText as TiroInputText,
  InputTextCurrency as TiroInputTextCurrency,
  SecureInputText as TiroSecureInputText,
} from 'sarvo_ui';
export { AutofillHintsHelper } from './inputs/AutofillHintsHelper.ts';
export { TiroPhoneTextField } from './inputs/TiroPhoneTextField.tsx';
