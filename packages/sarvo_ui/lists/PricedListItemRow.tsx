/*
 * Draws a row with a price: a picture, a title with caption and chip below it, the amount at the
 * right and an arrow. The amount's text style and the chip's colours are chosen first, and the
 * rest is layout over the shared `rowStyles`. It keeps no state; taps go through `TapRow`.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { type ChipTheme, SimpleChip } from '../widgets/chips/SimpleChip.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { rowStyles } from './rowStyles.ts';
import { TapRow } from './TapRow.tsx';

interface PricedListItemRowProps {
  readonly title: string;
  readonly value: string;
  /**
   * An empty string counts as none, here and for `chipText`.
   */
  readonly caption?: string | undefined;
  /** An `AssetSvgImage`, drawn 32 by 32. */
  readonly image?: ReactElement | undefined;
  readonly chipText?: string | undefined;
  /** Blue when left out. */
  readonly chipTheme?: ChipTheme | undefined;
  /** The amount is no longer due. */
  readonly strikeThrough: boolean;
  readonly onTap?: (() => void) | undefined;
  readonly testID?: string | undefined;
}

export function PricedListItemRow({
  title,
  value,
  caption,
  image,
  chipText,
  chipTheme,
  strikeThrough,
  onTap,
  testID,
}: PricedListItemRowProps) {
  const { textPrimary, textSecondary, textInfo, backgroundBlue } = useColorTheme();
  // A given theme replaces both colours together; the two are never mixed with the blue ones.
  const theme = chipTheme ?? { textColor: textInfo, backgroundColor: backgroundBlue };
  // Holds a component, not an element. The capital letter matters: JSX would take a lower-case
  // name for a built-in tag. Both choices get the same colour and alignment below, so only the
  // line through the amount differs.
  const Amount = strikeThrough ? SarvoText.body3LineThrough : SarvoText.body3;
  return (
    <TapRow onTap={onTap} testID={testID} style={styles.row}>
      {image && <View style={[rowStyles.picture, styles.picture]}>{image}</View>}
      <View style={rowStyles.texts}>
        <SarvoText.body1 maxLines={2}>{title}</SarvoText.body1>
        {caption ? (
          <SarvoText.caption2 color={textSecondary} style={rowStyles.below}>
            {caption}
          </SarvoText.caption2>
        ) : null}
        {chipText ? (
          <View style={styles.chip}>
            <SimpleChip theme={theme} label={chipText} />
          </View>
        ) : null}
      </View>
      <View style={[rowStyles.end, styles.amount]}>
        <Amount color={textPrimary} textAlign="right">
          {value}
        </Amount>
      </View>
      <View style={rowStyles.arrow}>
        <SarvoIcon name="chevron_forward_outline" size={16} />
      </View>
    </TapRow>
  );
}

/**
 * `picture` comes after `rowStyles.picture` in the style list, so its zero margin wins and the
 * picture starts right at the row's padding.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', padding: spacing.m },
  picture: { marginLeft: 0 },
  chip: { marginTop: spacing.s },
  amount: { marginLeft: spacing.m },
});
