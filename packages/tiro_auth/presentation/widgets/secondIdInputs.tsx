/*
 * Holds the inputs for the second identifier: email address, loan contract number and tax card
 * number. They keep no state: the caller passes the value and the verdict on it, and hears of
 * changes through `onChanged`. Each input turns these into the props of TiroInputText and adds its
 * own length limit and test ID.
 */
import { useL10n } from 'sarvo_l10n';
import { AutofillHintsHelper, TiroInputText } from 'tiro_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

interface SecondIdInputProps {
  readonly value: string | undefined;
  readonly isValid: boolean;
  readonly enabled: boolean;
  readonly onChanged: (value: string) => void;
}

/**
 * For inputs whose caller words the help text. It travels in the spread and shows whether or not
 * the value is valid.
 */
interface ExplainedInputProps extends SecondIdInputProps {
  readonly helpText: string;
}

/** Copying is off: the address proves who the customer is. */
const pasteOnly = { copy: false, cut: false, paste: true, selectAll: true };

/**
 * Words its own help text, unlike the other two: blank while the value is valid, the format error
 * otherwise.
 */
export function EmailInput({ value, isValid, ...field }: SecondIdInputProps) {
  const l10n = useL10n(L10nTiroAuth);
  return (
    <TiroInputText
      {...field}
      label={l10n.secondIdVerificationEmailOptionLabel}
      initValue={value}
      maxLength={50}
      showCounter={false}
      keyboardType="email-address"
      autofillHints={AutofillHintsHelper.getEmailHints()}
      toolbarOptions={pasteOnly}
      isError={!isValid}
      helpText={isValid ? '' : l10n.secondIdVerificaitonEmailIncorrectFormat}
      testID="__secondId_email_input__"
    />
  );
}

/** Takes the number of a loan's contract. */
export function LanInput({ value, isValid, ...field }: ExplainedInputProps) {
  const l10n = useL10n(L10nTiroAuth);
  return (
    <TiroInputText
      {...field}
      label={l10n.secondIdVerificationLoanaccountnumberOptionLabel}
      initValue={value}
      maxLength={16}
      showCounter={false}
      keyboardType="number-pad"
      isError={!isValid}
      testID="__secondId_lan_input__"
    />
  );
}

/** Takes the number of a tax card. */
export function PanInput({ value, isValid, ...field }: ExplainedInputProps & { readonly label: string }) {
  // The label comes from the caller too, within `field`, so no translations are read here.
  return (
    <TiroInputText
      {...field}
      initValue={value}
      maxLength={10}
      showCounter={false}
      isError={!isValid}
      testID="__secondId_pan_input__"
    />
  );
}
