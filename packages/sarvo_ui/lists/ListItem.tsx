/*
 * Draws a row with two columns, where everything but the label may be missing. It first works out
 * from the missing parts whether the row has a single line and whether it needs a right column,
 * then places the chip in one of the two columns. It keeps no state; taps go through `TapRow`.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { rowStyles } from './rowStyles.ts';
import { TapRow } from './TapRow.tsx';

/** Where the chip stands: under the label, or under the value. */
type ChipAligment = 'left' | 'right';

interface ListItemProps {
  readonly label: string;
  readonly subLabel?: string | undefined;
  readonly value?: string | undefined;
  readonly subValue?: string | undefined;
  /** A `SimpleChip`. */
  readonly chip?: ReactElement | undefined;
  /**
   * Has to be given even without a chip, and then changes nothing.
   */
  readonly chipAlignment: ChipAligment;
  readonly onTap?: (() => void) | undefined;
  readonly testID?: string | undefined;
}

/** A transaction or an instalment: what it is at the left, how much at the right. */
export function ListItem({
  label,
  subLabel,
  value,
  subValue,
  chip,
  chipAlignment,
  onTap,
  testID,
}: ListItemProps) {
  const { textSecondary } = useColorTheme();
  // Only `undefined` counts as missing here. An empty `subLabel` still makes a second line and
  // moves the row's contents to the top.
  const isOneLine = subLabel === undefined && subValue === undefined && chip === undefined;
  // Without this the right column would take its padding even when empty. A chip alone with 'left'
  // gives no column, so the label has the full width; the same chip with 'right' gives one.
  const hasEnd =
    value !== undefined || subValue !== undefined || (chip !== undefined && chipAlignment === 'right');
  // Made once and used in whichever column `chipAlignment` names. Without a chip it is
  // `undefined`, which React draws as nothing.
  const chipBox = chip && (
    <View style={styles.chip} testID="__listItemChip__">
      {chip}
    </View>
  );
  return (
    <TapRow onTap={onTap} testID={testID} style={[styles.row, isOneLine && styles.centred]}>
      <View style={rowStyles.texts}>
        <SarvoText.subtitle2 maxLines={2} testID="__listItemLabel__">
          {label}
        </SarvoText.subtitle2>
        {subLabel !== undefined && (
          <SarvoText.body2
            color={textSecondary}
            maxLines={2}
            style={rowStyles.below}
            testID="__listItemSubLabel__"
          >
            {subLabel}
          </SarvoText.body2>
        )}
        {chipAlignment === 'left' && chipBox}
      </View>
      {hasEnd && (
        <View style={[rowStyles.end, styles.end]}>
          {value !== undefined && (
            <SarvoText.subtitle2 textAlign="right" testID="__listItemValue__">
              {value}
            </SarvoText.subtitle2>
          )}
          {subValue !== undefined && (
            <SarvoText.caption2 color={textSecondary} textAlign="right" testID="__listItemSubValue__">
              {subValue}
            </SarvoText.caption2>
          )}
          {chipAlignment === 'right' && chipBox}
        </View>
      )}
    </TapRow>
  );
}

/**
 * `centred` comes after `row` in the style list and so wins for a single line. Rows with more
 * lines start at the top, which keeps label and value level with each other.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', padding: spacing.s },
  centred: { alignItems: 'center' },
  end: { paddingLeft: spacing.xs },
  chip: { paddingTop: spacing.xs },
});
