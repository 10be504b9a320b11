/*
 * Draws a label with its figure below, in a large form for headers and a small one for the rest.
 * The props are first boiled down to colours and a text style, then the figure is built once and
 * shown either bare or inside a shimmer. Nothing is kept between renders. The alignments act both
 * on the text and, through sideOf, on where the boxes stand.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { SarvoShimmer, SarvoText, spacing, TappableIcon, useColorTheme, useControlNames } from 'sarvo_ui';

type Alignment = TextStyle['textAlign'];

interface LabeledTextProps {
  readonly label: string;
  readonly value?: string | undefined;
  /**
   * Fixed, as the styles share out the room left over between label and figure.
   */
  readonly height: number;
  /** A big figure, for the main amount of a header. */
  readonly isLarge: boolean;
  readonly isLoading?: boolean;
  /** White, for a coloured ground. */
  readonly isInverted?: boolean;
  readonly labelAlign?: Alignment;
  readonly valueAlign?: Alignment;
  /** Puts an information icon after the label. */
  readonly onInfoTap?: (() => void) | undefined;
}

/** One figure with a small label above it. */
export function LabeledText({
  label,
  value,
  height,
  isLarge,
  isLoading = false,
  isInverted = false,
  labelAlign = 'center',
  valueAlign = 'center',
  onInfoTap,
}: LabeledTextProps) {
  const { textInverse, textPrimary, textSecondary, grey1 } = useColorTheme();
  const names = useControlNames();
  const labelColor = isInverted ? textInverse : textSecondary;
  // A large one takes the label's colour. A small one is white on a coloured ground like its
  // label, but grey1 otherwise, where the label has textSecondary.
  const iconColor = isLarge ? labelColor : isInverted ? textInverse : grey1;
  // Behind the shimmer a large figure stays dark, whatever the ground.
  const valueColor = isInverted && !(isLarge && isLoading) ? textInverse : textPrimary;
  const Value = isLarge ? SarvoText.header4 : SarvoText.subtitle2;
  // A known value is shown even while loading. Without one, the dashes give the shimmer a width to
  // cover; when nothing loads, the line stays empty.
  const figure = (
    <Value color={valueColor} textAlign={valueAlign}>
      {value ?? (isLoading ? '--' : '')}
    </Value>
  );
  return (
    <View style={[{ height }, isLarge ? [styles.large, { alignItems: sideOf(valueAlign) }] : styles.small]}>
      <View style={[styles.label, !isLarge && { justifyContent: sideOf(labelAlign) }]}>
        <SarvoText.caption2 color={labelColor} textAlign={labelAlign} maxLines={2} style={styles.labelText}>
          {label}
        </SarvoText.caption2>
        {onInfoTap && (
          <TappableIcon
            name="information_circle_outline"
            size={16}
            color={iconColor}
            label={`${label}: ${names.information}`}
            onPress={onInfoTap}
          />
        )}
      </View>
      <View style={!isLarge && styles.smallValue}>
        {isLoading ? <SarvoShimmer isLoading>{figure}</SarvoShimmer> : figure}
      </View>
    </View>
  );
}

/**
 * Translates a text alignment into its flexbox counterpart: 'left' becomes 'flex-start' and
 * 'right' 'flex-end'. Whatever else a TextStyle allows, such as 'justify', 'auto' or undefined,
 * ends in the centre.
 */
function sideOf(alignment: Alignment): 'flex-start' | 'center' | 'flex-end' {
  if (alignment === 'left') return 'flex-start';
  return alignment === 'right' ? 'flex-end' : 'center';
}

/**
 * In the large form alignItems follows valueAlign and so places the label's row too. In the small
 * form the figure's box is centred, and valueAlign acts on the text within it.
 */
const styles = StyleSheet.create({
  large: { justifyContent: 'space-evenly' },
  small: { justifyContent: 'space-between' },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  labelText: { flexShrink: 1 },
  smallValue: { alignSelf: 'center' },
});
