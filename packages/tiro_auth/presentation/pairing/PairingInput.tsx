/*
 * Turns the chosen kind of identifier into a fitting input: a date input for the date of birth, a
 * text field for the other kinds and nothing before a choice. Each value leaves as a string
 * through onChanged and comes back as a prop, so the owner of the state keeps it. Label, hint,
 * formatter and keyboard of a text field all follow from its kind.
 */
import type { VindarSecondIdType } from 'identityapi/pairing';
import { useL10n } from 'sarvo_l10n';
import { capitalizeFirstLetter } from 'sarvo_shared_core';
import { capitalsAndDigits, digitFormatter, InputText, useMistyped } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { Temporal } from 'temporal-polyfill';
import { contractNumberLength } from '../../application/pairing/SecondIdVindarPairingBloc.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { DateOfBirthInput } from '../widgets/DateOfBirthInput.tsx';

/**
 * Serves both the list of options and the text field's own label. The Record type makes a kind
 * without a label a compile error.
 */
export const pairingLabels = (l10n: typeof L10nTiroAuth): Readonly<Record<VindarSecondIdType, string>> => ({
  dateOfBirth: l10n.secondIdVerificationDobOptionLabel,
  idNumber: l10n.secondIdVerificationIdnumberOptionLabel,
  panCard: l10n.secondIdVerificationPancardOptionLabel,
  ktp: l10n.secondIdVerificationKtpOptionLabel,
  loanAccountNumber: l10n.secondIdVerificationLoanaccountnumberOptionLabel,
  pellorCard: l10n.secondIdVerificationPellorcardOptionLabel,
  driversLicence: l10n.secondIdVerificationDriversLicenceOptionLabel,
});

/**
 * The date of birth has an input of its own, so hints and formatters need no entry for it.
 */
type TextKind = Exclude<VindarSecondIdType, 'dateOfBirth'>;

const hints = (l10n: typeof L10nTiroAuth): Readonly<Record<TextKind, string>> => ({
  idNumber: l10n.secondIdVerificationIdnumberInputLabel,
  panCard: l10n.secondIdVerificationPancardInputLabel,
  ktp: l10n.secondIdVerificationKtpInputLabel,
  loanAccountNumber: l10n.secondIdVerificationLoanaccountnumberInputLabel,
  pellorCard: l10n.secondIdVerificationPellorcardInputLabel,
  driversLicence: l10n.secondIdVerificationDriversLicenceInputLabel,
});

/**
 * Decides both formatter and keyboard. A kind that holds letters but is not listed here would get
 * the number pad and the digit formatter.
 */
const withLetters: readonly VindarSecondIdType[] = ['panCard', 'driversLicence'];
/**
 * 'ktp' gets digitFormatter, 'panCard' gets capitalsAndDigits, and 'driversLicence' gets an empty
 * list, so its text is not formatted at all.
 */
const formatterOf = (kind: TextKind) => {
  if (!withLetters.includes(kind)) return [digitFormatter];
  return kind === 'panCard' ? [capitalsAndDigits] : [];
};

interface PairingFieldProps {
  readonly value: string;
  readonly isValid: boolean;
  readonly enabled: boolean;
  readonly onChanged: (value: string) => void;
}

interface PairingInputProps extends PairingFieldProps {
  readonly kind: VindarSecondIdType | undefined;
}

/** Takes what stands in one of the customer's contracts. */
export function PairingInput({ kind, ...field }: PairingInputProps) {
  if (kind === undefined) return null;
  // The key makes React mount a new field when the kind changes, so focus and mistyped state of
  // the former kind don't carry over.
  if (kind !== 'dateOfBirth') return <TextInput key={kind} kind={kind} {...field} />;
  // A picked date leaves as '1990-05-17 00:00:00.000'. On the way back the first ten characters,
  // '1990-05-17', are what Temporal parses, and an empty value stands for no date yet. Text that
  // is no date would make the parsing throw.
  const { value, enabled, onChanged } = field;
  return (
    <DateOfBirthInput
      value={value === '' ? undefined : Temporal.PlainDate.from(value.slice(0, 10))}
      enabled={enabled}
      onChanged={(date) => onChanged(`${date} 00:00:00.000`)}
      testID={testIDOf(kind)}
    />
  );
}

/**
 * For 'panCard' this gives '__secondIdInputPanCard__'.
 */
const testIDOf = (kind: VindarSecondIdType) => `__secondIdInput${capitalizeFirstLetter(kind)}__`;

function TextInput({ kind, isValid, ...field }: PairingFieldProps & { readonly kind: TextKind }) {
  const { value } = field;
  const l10n = useL10n(L10nTiroAuth);
  const { inputIsInvalid } = useL10n(L10nSarvoUi);
  const { isMistyped, onFocusChanged } = useMistyped({
    value,
    isRight: isValid,
    isWhole: value.length > contractNumberLength,
  });
  const label = pairingLabels(l10n)[kind];
  // Takes the place of the hint while the value counts as mistyped. The contract number has a text
  // of its own; the other kinds put their label into the shared one.
  const error =
    kind === 'loanAccountNumber' ? l10n.secondIdVerificaitonLanIncorrectFormat : inputIsInvalid(label);
  return (
    <InputText
      testID={testIDOf(kind)}
      label={label}
      helpText={isMistyped ? error : hints(l10n)[kind]}
      isError={isMistyped}
      initValue={value}
      inputFormatters={formatterOf(kind)}
      keyboardType={withLetters.includes(kind) ? 'default' : 'number-pad'}
      enabled={field.enabled}
      onChanged={field.onChanged}
      onFocusChanged={onFocusChanged}
    />
  );
}
