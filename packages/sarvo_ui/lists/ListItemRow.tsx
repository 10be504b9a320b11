/*
 * Lays out a row for lists: something leading, a title with a subtitle, a value with a chip, and
 * an arrow. Parts left out take no room of their own. Value and chip are drawn by `RowValue`,
 * which the expandable row uses as well, so a change there shows in both. It keeps no state, and
 * taps go through `TapRow`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import type { ChipTheme } from '../widgets/chips/SimpleChip.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { RowValue } from './RowValue.tsx';
import { rowStyles } from './rowStyles.ts';
import { TapRow } from './TapRow.tsx';

interface ListItemRowProps {
  readonly title: string;
  /** A text, or what stands in one. */
  readonly subtitle?: ReactNode;
  /** Likewise. */
  readonly value?: ReactNode;
  /** Stands before the texts. */
  readonly leading?: ReactNode;
  /**
   * Doesn't depend on `onTap`: a row can be tapped without an arrow, or show one without being
   * tappable.
   */
  readonly showArrow: boolean;
  readonly chipText?: string | undefined;
  /** Green when left out. */
  readonly chipTheme?: ChipTheme | undefined;
  readonly onTap?: (() => void) | undefined;
  /**
   * Handed on as it is, with no limit set here when left out, whereas a subtitle is held to one
   * line unless told otherwise.
   */
  readonly titleMaxLines?: number | undefined;
  readonly subtitleMaxLines?: number;
  readonly testID?: string | undefined;
}

export function ListItemRow({
  title,
  subtitle,
  value,
  leading,
  showArrow,
  chipText,
  chipTheme,
  onTap,
  titleMaxLines,
  subtitleMaxLines = 1,
  testID,
}: ListItemRowProps) {
  const { textSecondary } = useColorTheme();
  return (
    <TapRow onTap={onTap} testID={testID} style={styles.row}>
      {leading && <View style={styles.leading}>{leading}</View>}
      <View style={rowStyles.texts}>
        <SarvoText.subtitle2 maxLines={titleMaxLines}>{title}</SarvoText.subtitle2>
        {subtitle ? (
          <SarvoText.body3 color={textSecondary} maxLines={subtitleMaxLines} style={rowStyles.below}>
            {subtitle}
          </SarvoText.body3>
        ) : null}
      </View>
      <View style={styles.gap} />
      <RowValue value={value} chipText={chipText} chipTheme={chipTheme} />
      {showArrow && (
        <View style={styles.arrow} testID="__listItemRowArrow__">
          <SarvoIcon name="chevron_forward_outline" />
        </View>
      )}
    </TapRow>
  );
}

/**
 * `gap` is a view of fixed width and not a margin of the value, so the space after the texts is
 * there even when the row has neither value nor chip.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', padding: spacing.m },
  leading: { paddingRight: spacing.s },
  gap: { width: spacing.s },
  arrow: { paddingLeft: spacing.s },
});
