/*
 * Wraps the shared text input for a sign-in name, labels it and hints to autofill that a user name
 * belongs here. Phone numbers are covered by a formatter built from the injected number settings.
 */
import { useDependency } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { InputText } from 'sarvo_ui';
import { nationalNumber } from 'sarvo_ui_components';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

interface UsernameInputProps {
  /**
   * Handed on as the input's initial value.
   */
  readonly value: string;
  readonly enabled: boolean;
  readonly onChanged: (username: string) => void;
  readonly onEditingComplete?: (() => void) | undefined;
  /**
   * Called when the field gains focus, not when it loses it.
   */
  readonly onFocused?: () => void;
  readonly testID?: string | undefined;
}

/** Takes a user name or a phone number. */
export function UsernameInput({ value, onFocused, ...field }: UsernameInputProps) {
  const { username } = useL10n(L10nTiroAuth);
  const phoneNumbers = useDependency(PhoneNumberConfig);
  return (
    <InputText
      {...field}
      label={username}
      initValue={value}
      inputFormatters={[nationalNumber(phoneNumbers)]}
      autofillHints={['username']}
      onFocusChanged={({ hasFocus }) => hasFocus && onFocused?.()}
    />
  );
}
