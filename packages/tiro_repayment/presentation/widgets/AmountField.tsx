import { Decimal } from 'decimal.js';
import { useEffect, useState } from 'react';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { type FocusNode, InputTextCurrency } from 'sarvo_ui';
import { type AmountLimits, isAboveDebt } from '../../domain/amounts/amountRules.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { helpText } from './amountTexts.ts';

interface AmountFieldProps {
  readonly rules: AmountLimits;
  /** Tells what may be typed when left out. */
  readonly help?: string;
  readonly label: string;
  /** What will be paid, if it can be. */
  readonly amount: Decimal | undefined;
  readonly focusNode: FocusNode;
  readonly onTyped: (amount: Decimal | undefined) => void;
  readonly testID: string;
  readonly inputKey?: string;
}

/** For an amount of the customer's own. It starts with the focus, and with what they typed before. */
export function AmountField(props: AmountFieldProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const { rules, label, amount, focusNode, onTyped } = props;
  const isTooMuch = amount !== undefined && isAboveDebt(rules, amount);
  const help = isTooMuch ? undefined : props.help;
  const [before] = useState(amount);
  useEffect(() => focusNode.requestFocus(), [focusNode]);
  return (
    <InputTextCurrency
      currency={CurrencyFormatter.baseCurrency.code}
      label={label}
      focusNode={focusNode}
      initValue={before?.ceil().toString()}
      // A debt with a fraction is paid by typing the next whole amount.
      maxValue={rules.maximum && Decimal.max(0, rules.maximum.ceil()).toNumber()}
      isError={isTooMuch || amount?.lt(rules.minimum)}
      helpText={help ?? helpText(l10n, rules, amount)}
      onChanged={(digits) => onTyped(digits ? new Decimal(digits) : undefined)}
      testID={props.testID}
      inputKey={props.inputKey ?? '__selectAmountCustomAmountInputText__'}
    />
  );
}
