/*
 * Shows a label with an optional chip on one side and an amount with an optional second line on
 * the other. Text styles and the chip's theme are picked first, then both sides are laid out in
 * fixed proportions.
 */
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { chipThemes } from '../widgets/chips/chipThemes.ts';
import { type ChipTheme, SimpleChip } from '../widgets/chips/SimpleChip.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface ListDetailAmountProps {
  readonly label: string;
  readonly value: string;
  /**
   * An empty string still takes up a line, as only undefined leaves it out; an empty `chipText`
   * draws no chip.
   */
  readonly subValue?: string | undefined;
  readonly chipText?: string | undefined;
  /** Green when left out. */
  readonly chipTheme?: ChipTheme | undefined;
  /** The amount is no longer due. */
  readonly strikeThrough?: boolean;
  readonly testID?: string | undefined;
}

export function ListDetailAmount(props: ListDetailAmountProps) {
  const { label, value, subValue, chipText, chipTheme, strikeThrough = false, testID } = props;
  const { textPrimary, textSecondary } = useColorTheme();
  // Both styles get the same colour and alignment below, so striking out does not move the amount
  // from the right edge.
  const Amount = strikeThrough ? SarvoText.body3LineThrough : SarvoText.body2;
  const theme = chipTheme ?? chipThemes.green;
  return (
    <View style={styles.row} testID={testID}>
      <View style={styles.label}>
        <SarvoText.body2 color={textSecondary} style={styles.labelText}>
          {label}
        </SarvoText.body2>
        {chipText ? <SimpleChip theme={theme} label={chipText} /> : null}
      </View>
      <View style={styles.amount}>
        <Amount color={textPrimary} textAlign="right">
          {value}
        </Amount>
        {subValue !== undefined && (
          <SarvoText.caption2 color={textSecondary} textAlign="right">
            {subValue}
          </SarvoText.caption2>
        )}
      </View>
    </View>
  );
}

/**
 * After padding and gap the sides share the width 3 to 2: of 300, the label and chip get 180 and
 * the amount 120. The label may shrink, so a long one wraps before it pushes the chip away.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  label: { flex: 3, flexDirection: 'row', alignItems: 'baseline', gap: spacing.s },
  labelText: { flexShrink: 1 },
  amount: { flex: 2, alignItems: 'flex-end' },
});
