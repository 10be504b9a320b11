/*
 * Wraps the phone field with a format check taken from the injected phone number settings. The
 * format error takes the place of the caller's own error text, which shows only while the number
 * does not count as mistyped.
 */
import type { ComponentProps } from 'react';
import { L10nSarvoAuth } from 'sarvo_auth/texts';
import { useDependency } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { useMistyped } from 'sarvo_ui';
import { TiroPhoneTextField } from 'tiro_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

interface PhoneInputProps extends Omit<ComponentProps<typeof TiroPhoneTextField>, 'label'> {
  readonly value: string;
}

/** Takes the phone number that somebody signs in with, and says when it can't be one. */
export function PhoneInput({ errorText, onFocusChanged, ...field }: PhoneInputProps) {
  const { value } = field;
  const { primaryPhoneNumber } = useL10n(L10nTiroAuth);
  const { sarvoAuthErrorWrongPhoneNumberFormat } = useL10n(L10nSarvoAuth);
  const { phoneNumberPattern, phoneNumberLength } = useDependency(PhoneNumberConfig);
  // Gets two separate facts: whether the value fits the pattern, and whether it has reached full
  // length. A short number is thus wrong but not yet whole.
  const mistyped = useMistyped({
    value,
    isRight: phoneNumberPattern.test(value),
    isWhole: value.length >= phoneNumberLength,
  });
  return (
    <TiroPhoneTextField
      {...field}
      label={primaryPhoneNumber}
      errorText={mistyped.isMistyped ? sarvoAuthErrorWrongPhoneNumberFormat : errorText}
      onFocusChanged={(focusNode) => {
        // The hook needs the focus changes too, so the caller's handler is taken out of the spread
        // props and called after it.
        mistyped.onFocusChanged(focusNode);
        onFocusChanged?.(focusNode);
      }}
    />
  );
}
