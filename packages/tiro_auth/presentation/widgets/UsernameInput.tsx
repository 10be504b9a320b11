import { useL10n } from 'sarvo_l10n';
import { TiroInputText } from 'tiro_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

interface UsernameInputProps {
  readonly value: string;
  readonly enabled: boolean;
  readonly onChanged: (username: string) => void;
  readonly testID?: string;
}

/** Takes a user name or a phone number. */
export function UsernameInput({ value, enabled, onChanged, testID }: UsernameInputProps) {
  const { username } = useL10n(L10nTiroAuth);
  return (
    <TiroInputText
      label={username}
      initValue={value}
      enabled={enabled}
      onChanged={onChanged}
      autofillHints={['username']}
      testID={testID}
    />
  );
}
