/*
 * Draws the two label-and-value rows at the foot of a first-generation card: the amount due and
 * the due date. When everything is paid, the rows stay but fixed texts replace both values. The
 * amount row is left out when the card already shows that amount above.
 */
import type { Decimal } from 'decimal.js';
import { StyleSheet, View } from 'react-native';
import { SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../../page/formatFact.ts';
import { dueAmountOf, type FinancialCardState } from '../../products/FinancialCardState.ts';
import { dueLabel, partKeyOf } from '../productFacts.ts';

interface FooterDueProps {
  readonly card: FinancialCardState;
  /** Everything is paid. */
  readonly allSet: boolean;
  /** The amount above: what is due need not stand there twice. */
  readonly shown: Decimal | undefined;
}

/** How much is due, and when. */
export function FooterDue({ card, allSet, shown }: FooterDueProps) {
  const { textSecondary } = useColorTheme();
  const { dueDate, homeTileAllSet, noDate } = L10nTiroSelfService;
  const { contractInfo, dueDate: date } = card.contract;
  const due = dueAmountOf(card);
  const amount = {
    label: dueLabel(card),
    value: allSet ? homeTileAllSet : formatMoney(due, contractInfo.currency),
  };
  // Decimals are objects, so this compares identity, not value: the row goes only if the look
  // passed on the very object that dueAmountOf returns, and an equal Decimal built elsewhere keeps
  // it. The check on due keeps the row when both are undefined.
  const rows = [
    ...(due && due === shown ? [] : [amount]),
    { label: dueDate, value: allSet ? noDate : formatDay(date) },
  ];
  return (
    <View style={styles.rows} testID={partKeyOf(card, 'FooterDue__')}>
      {rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <SarvoText.body2 color={textSecondary} style={styles.label}>
            {label}
          </SarvoText.body2>
          <SarvoText.subtitle2>{value}</SarvoText.subtitle2>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: spacing.xs, paddingHorizontal: spacing.m, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.s },
  label: { flexShrink: 1 },
});
