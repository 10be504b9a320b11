/*
 * Wraps the shared date input for a birthday and limits what can be picked to a range counted back
 * from today.
 */
import { useL10n } from 'sarvo_l10n';
import { now } from 'sarvo_shared_core';
import { InputDate } from 'sarvo_ui_components';
import type { Temporal } from 'temporal-polyfill';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

interface DateOfBirthInputProps {
  readonly value: Temporal.PlainDate | undefined;
  readonly enabled: boolean;
  readonly onChanged: (dateOfBirth: Temporal.PlainDate) => void;
  readonly testID?: string;
}

/** Takes the birthday of someone who was born yesterday at the latest. */
export function DateOfBirthInput({
  value,
  enabled,
  onChanged,
  testID = '__avatarDateOfBirth__',
}: DateOfBirthInputProps) {
  const l10n = useL10n(L10nTiroAuth);
  // Both limits move with the current day. On 10 March 2026 the range runs from 4 April 1926 to 9
  // March 2026, as 36,500 days fall slightly short of a hundred years.
  const today = now().toPlainDate();
  return (
    <InputDate
      isBirthday
      label={l10n.secondIdVerificationDobOptionLabel}
      firstDate={today.subtract({ days: 36_500 })}
      lastDate={today.subtract({ days: 1 })}
      selectedDate={value}
      enabled={enabled}
      onChanged={onChanged}
      testID={testID}
    />
  );
}
