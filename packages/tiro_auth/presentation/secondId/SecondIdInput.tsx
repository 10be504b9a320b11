/*
 * Draws the input that fits the chosen kind of second identifier: a checkbox, a date or a text
 * field. Whatever the input, its value travels as one string, so the bloc and the requests need no
 * special form for each. The checkbox and the date translate to and from that string, while the
 * text kinds take their limits, formatters and messages from a table.
 */
import { useL10n } from 'sarvo_l10n';
import {
  capitalsAndDigits,
  digitFormatter,
  InputText,
  onlyInto,
  SarvoCheckbox,
  SarvoPadding,
  spacing,
  type TextInputFormatter,
  useMistyped,
} from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { SelectionControl } from 'sarvo_ui_components';
import { Temporal } from 'temporal-polyfill';
import { AutofillHintsHelper } from 'tiro_ui';
import type { SecondIdVerificationState } from '../../application/secondId/SecondIdVerificationBloc.ts';
import { isTyped, type TypedSecondId } from '../../domain/secondId/secondIdRules.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { DateOfBirthInput } from '../widgets/DateOfBirthInput.tsx';
import { secondIdLabels } from './secondIdLabels.ts';

interface SecondIdInputProps {
  readonly state: Pick<
    SecondIdVerificationState<unknown>,
    'isLoading' | 'selectedId' | 'idValue' | 'isValid'
  >;
  readonly onChanged: (value: string) => void;
}

interface FieldProps {
  /**
   * Empty means that nothing has been given yet: an unticked box, no date or an empty text.
   */
  readonly value: string;
  readonly isValid: boolean;
  readonly enabled: boolean;
  readonly onChanged: (value: string) => void;
}

/** Takes the value of a second identifier, whichever it is. */
export function SecondIdInput({ state, onChanged }: SecondIdInputProps) {
  const { isLoading, selectedId: kind, idValue: value, isValid } = state;
  const field = { value, isValid, enabled: !isLoading, onChanged };
  // Nothing is drawn until a kind is chosen, which happens when there are several and none was
  // preselected.
  if (kind === undefined) return null;
  if (kind === 'none') return <NoSecondId {...field} />;
  if (kind === 'dateOfBirth') return <BirthdayInput {...field} />;
  // A field for each: what was wrong with the last value is not wrong with this one.
  return isTyped(kind) ? <TextInput key={kind} kind={kind} {...field} /> : null;
}

function NoSecondId({ value, enabled, onChanged }: FieldProps) {
  const { secondIdVerificationNoneInputLabel: text } = useL10n(L10nTiroAuth);
  // A ticked box is stored as the text true and an unticked one as the empty string, so unticking
  // clears the value just as emptying a text field does.
  const onTicked = (isTicked: boolean) => onChanged(isTicked ? 'true' : '');
  return (
    <SarvoPadding value={spacing.m} left right>
      <SelectionControl
        text={text}
        checkbox={
          <SarvoCheckbox aria-label={text} value={value !== ''} onChanged={enabled ? onTicked : undefined} />
        }
      />
    </SarvoPadding>
  );
}

/**
 * Converts between the string of the state and a date. Choosing 17 May 1990 stores 1990-05-17
 * 00:00:00.000; on the next render the first ten characters, 1990-05-17, are parsed back. A value
 * in another format would make PlainDate.from throw.
 */
function BirthdayInput({ value, enabled, onChanged }: FieldProps) {
  return (
    <DateOfBirthInput
      value={value === '' ? undefined : Temporal.PlainDate.from(value.slice(0, 10))}
      enabled={enabled}
      onChanged={(date) => onChanged(`${date} 00:00:00.000`)}
    />
  );
}

interface TextKind {
  readonly maxLength: number;
  readonly testID: string;
  readonly formatter?: TextInputFormatter;
  /**
   * Hint and error are keys of the translations, not texts, so they are looked up in the current
   * language at render time.
   */
  readonly hint?: 'secondIdentifierPanHint' | 'secondIdentifierIdcardHint';
  readonly error?:
    | 'secondIdVerificaitonEmailIncorrectFormat'
    | 'secondIdVerificaitonPanIncorrectFormat'
    | 'secondIdentifierIdcardHint';
}

/**
 * The Record type demands an entry for each typed kind but the date of birth, which has its own
 * input. A new typed kind won't compile until it is described here.
 */
const textKinds: Readonly<Record<Exclude<TypedSecondId, 'dateOfBirth'>, TextKind>> = {
  email: {
    maxLength: 50,
    testID: '__secondId_email_input__',
    error: 'secondIdVerificaitonEmailIncorrectFormat',
  },
  pan: {
    maxLength: 10,
    formatter: capitalsAndDigits,
    testID: '__secondId_pan_input__',
    hint: 'secondIdentifierPanHint',
    error: 'secondIdVerificaitonPanIncorrectFormat',
  },
  loanAccount: { maxLength: 16, testID: '__secondId_lan_input__', formatter: digitFormatter },
  idCard: {
    maxLength: 12,
    testID: '__secondId_idcard_input__',
    formatter: digitFormatter,
    hint: 'secondIdentifierIdcardHint',
    error: 'secondIdentifierIdcardHint',
  },
  ktp: { maxLength: 16, testID: '__secondId_ktp_input__', formatter: digitFormatter },
};

function TextInput({
  kind,
  value,
  isValid,
  enabled,
  onChanged,
}: FieldProps & { readonly kind: keyof typeof textKinds }) {
  const l10n = useL10n(L10nTiroAuth);
  const { inputIsInvalid } = useL10n(L10nSarvoUi);
  const { maxLength, testID, formatter, hint, error } = textKinds[kind];
  // A value counts as whole at its maximum length: a pan at 10 characters, an idCard at 12. An
  // email reaches that just at 50, so it is seldom whole while being typed.
  const isWhole = value.length === maxLength;
  // The hook learns whether the value is right, whether it is whole and when the focus changes, so
  // that an unfinished value need not be called wrong at every keystroke.
  const { isMistyped, onFocusChanged } = useMistyped({ value, isRight: isValid, isWhole });
  const label = secondIdLabels(l10n)[kind];
  // A mistyped pan swaps its hint for its error. A mistyped ktp has no error of its own, so help
  // is undefined and the general message with the label is shown; while it is not mistyped the
  // help text is empty.
  const help = isMistyped ? error : hint;
  return (
    <InputText
      testID={testID}
      label={label}
      helpText={help ? l10n[help] : isMistyped ? inputIsInvalid(label) : ''}
      isError={isMistyped}
      initValue={value}
      maxLength={maxLength}
      showCounter={false}
      inputFormatters={formatter && [formatter]}
      keyboardType={
        formatter === digitFormatter ? 'number-pad' : kind === 'email' ? 'email-address' : 'default'
      }
      autofillHints={kind === 'email' ? AutofillHintsHelper.getEmailHints() : undefined}
      toolbarOptions={kind === 'email' ? onlyInto : undefined}
      enabled={enabled}
      onChanged={onChanged}
      onFocusChanged={onFocusChanged}
    />
  );
}
