/*
 * Asks for another amount in a bottom sheet. The form's onConfirm is the sheet's own close, so
 * confirming both shuts the sheet and hands the typed amount to whoever awaits askForAmount.
 */
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import { NEVER } from 'rxjs';
import type { SarvoNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, InputCurrency, SectionHeading, showSarvoBottomSheet } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

interface AmountQuestion {
  /** What would be paid so far. */
  readonly amount: Decimal;
  /** Less than this is warned of. */
  readonly due: Decimal;
  readonly currency: string;
}

/** The customer types another amount. Gives nothing where they leave it as it is. */
export const askForAmount = (navigator: SarvoNavigator, question: AmountQuestion) =>
  showSarvoBottomSheet<Decimal>(navigator, ({ close }) => <AmountForm {...question} onConfirm={close} />, {
    label: L10nTiroSelfService.insertNewAmount,
  });

interface AmountFormProps extends AmountQuestion {
  readonly onConfirm: (amount: Decimal) => void;
}

function AmountForm({ amount, due, currency, onConfirm }: AmountFormProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // Undefined until the first edit, an empty string once the field has been cleared; the two are
  // treated differently below.
  const [digits, setDigits] = useState<string>();
  // An untouched field counts as the amount so far, a cleared one as zero, since new Decimal('')
  // would throw.
  const typed = digits === undefined ? amount : new Decimal(digits || 0);
  const warningOf = () => {
    // With 1500 due, "1200" warns of penalties but can still be confirmed, while "0" warns and
    // turns the button off. A cleared field turns it off too, though without a warning.
    if (!digits) return undefined;
    if (typed.isZero()) return l10n.enterValidAmount;
    return typed.lessThan(due) ? l10n.avoidPenalties : undefined;
  };
  const warning = warningOf();
  return (
    <>
      <SectionHeading title={l10n.insertNewAmount} />
      <InputCurrency
        currency={currency.toLowerCase()}
        label={l10n.enterTheAmount}
        initialValue={amount.toNumber()}
        valueStream={NEVER}
        maxDigits={12}
        helpText={warning}
        isError={warning !== undefined}
        onChanged={setDigits}
        testID="__editAmountPopupKey__"
      />
      <FooterButton
        text={l10n.confirm}
        onPressed={typed.isZero() ? undefined : () => onConfirm(typed)}
        testID="__editAmountConfirmButton__"
      />
    </>
  );
}
