import { PhoneTextField, type PhoneTextFieldProps } from 'sarvo_ui_components';
import { useReported } from './IActivityReport.ts';

/** The customer's phone number. */
export function TiroPhoneTextField(props: Omit<PhoneTextFieldProps, 'suffixIcon' | 'testID'>) {
  return <PhoneTextField {...props} testID="__phoneNumberField__" onChanged={useReported(props.onChanged)} />;
}
