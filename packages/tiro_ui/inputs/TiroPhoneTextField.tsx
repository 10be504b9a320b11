/*
 * Draws the phone number field with the PhoneNumberConfig from the container; its type lets
 * callers set neither that, the suffix icon nor the test ID.
 */
import { useDependency } from 'sarvo_core';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { PhoneTextField, type PhoneTextFieldProps } from 'sarvo_ui_components';

/** The customer's phone number. */
export function TiroPhoneTextField(
  props: Omit<PhoneTextFieldProps, 'phoneNumbers' | 'suffixIcon' | 'testID'>,
) {
  return (
    <PhoneTextField
      {...props}
      phoneNumbers={useDependency(PhoneNumberConfig)}
      testID="__phoneNumberField__"
    />
  );
}
