/*
 * Lets one amount be set in two ways, by turning a dial or by typing into the field inside it,
 * with a hint below about what to pay. The amount belongs to the caller: dial and field both
 * report through onChanged, and the new amount comes back as a prop. The field also remembers what
 * its text stands for, so that it is rewritten only when the amount changed from outside.
 */
import { Decimal } from 'decimal.js';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Subject } from 'rxjs';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { InputCurrency, SarvoIcon, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { DialBody } from '../../../dial/DialBody.tsx';
import { RepaymentDial } from '../../../dial/RepaymentDial.tsx';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatExactMoney } from '../../../page/formatFact.ts';

interface LumarDialViewProps extends AmountFieldProps {
  /**
   * Undefined if the back-end named no debt. It is only shown; the limit for the dial and the
   * field is max.
   */
  readonly outstanding: Decimal | undefined;
  /** What should be paid at least. */
  readonly overdue: Decimal;
  readonly onHistory: () => void;
}

export function LumarDialView({ outstanding, overdue, onHistory, ...field }: LumarDialViewProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { textSecondary } = useColorTheme();
  const { max, amount, currency, onChanged } = field;
  // The order matters: without a debt nothing else is worth saying, and the minimum is named only
  // if something is overdue. It is written exactly, so 100.25 keeps its paise though the dial
  // starts at 101.
  const hint = () => {
    if (max.isZero()) return l10n.nothingToRepay;
    if (!overdue.greaterThan(0)) return l10n.setPriceYouWantToRepay;
    return `${l10n.weRecommendYouArePayingTheMinimum} ${CurrencyFormatter.formatExactly(overdue, currency)}.`;
  };
  return (
    <DialBody
      dial={
        <RepaymentDial
          {...{ amount, currency, onChanged }}
          scale={{ max }}
          debt={{ title: l10n.outstandingAmount, text: formatExactMoney(outstanding, currency) }}
          // The field has no paise.
          note={
            amount.isInteger()
              ? undefined
              : { title: l10n.repaymentAmount, text: CurrencyFormatter.formatExactly(amount, currency) }
          }
        >
          <AmountField {...field} />
        </RepaymentDial>
      }
      onHistory={onHistory}
    >
      <View style={styles.hint}>
        <SarvoIcon name="information_circle_outline" size={16} color={textSecondary} />
        <SarvoText.body2 style={styles.text}>{hint()}</SarvoText.body2>
      </View>
    </DialBody>
  );
}

interface AmountFieldProps {
  /** More than `max` as long as the customer is typing it. */
  readonly amount: Decimal;
  /**
   * The debt with its paise. The field works in whole rupees, so it gets this rounded up: 521 for
   * a debt of 520.75.
   */
  readonly max: Decimal;
  readonly currency: string;
  readonly onChanged: (amount: Decimal) => void;
}

/** What the dial says can be typed too. */
function AmountField({ amount, max, currency, onChanged }: AmountFieldProps) {
  const { chooseAmount } = useL10n(L10nTiroSelfService);
  // Made once for the life of the field, so that the input keeps listening to the same stream
  // through every render.
  const [texts] = useState(() => new Subject<string>());
  // The amount that the text in the field stands for at the moment.
  const shown = useRef(amount);
  // Runs after every render and does nothing while the amount is what was typed last, so typing is
  // not disturbed. When the dial or a reload changes the amount, the text follows. It also runs
  // after 521 is typed for a debt of 520.75: the amount comes back as 520.75, and rounding up
  // writes the same 521.
  useEffect(() => {
    if (amount.eq(shown.current)) return;
    shown.current = amount;
    texts.next(amount.ceil().toFixed(0));
  });
  return (
    <InputCurrency
      currency={currency.toLowerCase()}
      label={chooseAmount}
      initialValue={amount.ceil().toNumber()}
      valueStream={texts}
      // One digit more than needed, so that too much can be typed and explained.
      maxDigits={max.ceil().toFixed(0).length + 1}
      maxValue={max.ceil().toNumber()}
      onChanged={(digits) => {
        // An emptied field counts as zero. The ref has to be set before the caller is told, or the
        // effect would take the typed amount for a change from outside and write over the text.
        shown.current = new Decimal(digits || 0);
        onChanged(shown.current);
      }}
      onFocusChanged={({ hasFocus }) => {
        // Too much may stand while it is being typed and is brought down to the debt when the
        // field is left: 5200 becomes 520.75, and the effect then writes 521.
        if (!hasFocus && amount.greaterThan(max)) onChanged(max);
      }}
      testID="__dialAmountField__"
    />
  );
}

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  text: { flexShrink: 1 },
});
