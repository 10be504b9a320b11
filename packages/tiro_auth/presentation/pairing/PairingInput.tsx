import type { VindarSecondIdType } from 'identityapi/pairing';
import { useL10n } from 'sarvo_l10n';
import { capitalizeFirstLetter } from 'sarvo_shared_core';
import { capitalsAndDigits, digitFormatter, InputText } from 'sarvo_ui';
import { Temporal } from 'temporal-polyfill';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { DateOfBirthInput } from '../widgets/DateOfBirthInput.tsx';

export const pairingLabels = (l10n: typeof L10nTiroAuth): Readonly<Record<VindarSecondIdType, string>> => ({
  dateOfBirth: l10n.secondIdVerificationDobOptionLabel,
  idNumber: l10n.secondIdVerificationIdnumberOptionLabel,
  panCard: l10n.secondIdVerificationPancardOptionLabel,
  ktp: l10n.secondIdVerificationKtpOptionLabel,
  loanAccountNumber: l10n.secondIdVerificationLoanaccountnumberOptionLabel,
  pellorCard: l10n.secondIdVerificationPellorcardOptionLabel,
  driversLicence: l10n.secondIdVerificationDriversLicenceOptionLabel,
});

type TextKind = Exclude<VindarSecondIdType, 'dateOfBirth'>;

const hints = (l10n: typeof L10nTiroAuth): Readonly<Record<TextKind, string>> => ({
  idNumber: l10n.secondIdVerificationIdnumberInputLabel,
  panCard: l10n.secondIdVerificationPancardInputLabel,
  ktp: l10n.secondIdVerificationKtpInputLabel,
  loanAccountNumber: l10n.secondIdVerificationLoanaccountnumberInputLabel,
  pellorCard: l10n.secondIdVerificationPellorcardInputLabel,
  driversLicence: l10n.secondIdVerificationDriversLicenceInputLabel,
});

const withLetters: readonly VindarSecondIdType[] = ['panCard', 'driversLicence'];
const formatterOf = (kind: TextKind) => {
  if (!withLetters.includes(kind)) return [digitFormatter];
  return kind === 'panCard' ? [capitalsAndDigits] : [];
};

interface PairingInputProps {
  readonly kind: VindarSecondIdType | undefined;
  readonly value: string;
  readonly enabled: boolean;
  readonly onChanged: (value: string) => void;
}

/** Takes what stands in one of the customer's contracts. */
export function PairingInput({ kind, value, enabled, onChanged }: PairingInputProps) {
  const l10n = useL10n(L10nTiroAuth);
  if (kind === undefined) return null;
  const testID = `__secondIdInput${capitalizeFirstLetter(kind)}__`;
  if (kind === 'dateOfBirth') {
    return (
      <DateOfBirthInput
        value={value === '' ? undefined : Temporal.PlainDate.from(value.slice(0, 10))}
        enabled={enabled}
        onChanged={(date) => onChanged(`${date} 00:00:00.000`)}
        testID={testID}
      />
    );
  }
  return (
    <InputText
      key={kind}
      testID={testID}
      label={pairingLabels(l10n)[kind]}
      helpText={hints(l10n)[kind]}
      initValue={value}
      inputFormatters={formatterOf(kind)}
      keyboardType={withLetters.includes(kind) ? 'default' : 'number-pad'}
      enabled={enabled}
      onChanged={onChanged}
    />
  );
}
