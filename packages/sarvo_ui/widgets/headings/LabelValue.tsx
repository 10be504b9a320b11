/*
 * Draws a label with its value below it, and beside the label an information icon if there is a
 * handler for it. While loading, a shimmering bar takes the value's place, even if a value is
 * already there.
 */
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { radius, spacing } from '../../themes/layout.ts';
import { useControlNames } from '../../utils/useControlNames.ts';
import { TappableIcon } from '../icons/TappableIcon.tsx';
import { SarvoShimmer } from '../progress/SarvoShimmer.tsx';
import { Figure } from '../text/Figure.tsx';
import { SarvoText } from '../text/SarvoText.tsx';

interface LabelValueProps {
  readonly label: string;
  /**
   * When undefined, only the label is drawn. An empty string still takes up a line.
   */
  readonly value?: string | undefined;
  /** Puts an information icon beside the label. */
  readonly onInfoTap?: (() => void) | undefined;
  readonly isLoading?: boolean;
  /** The figure that the screen is about. */
  readonly isProminent?: boolean;
  readonly testID?: string;
}

/**
 * A label with an icon is cut after two lines; without one it may run on. The icon's spoken name
 * starts with the label, so that several such icons on one screen can be told apart.
 */
export function LabelValue({
  label,
  value,
  onInfoTap,
  isLoading = false,
  isProminent = false,
  testID,
}: LabelValueProps) {
  const { textSecondary, error, white } = useColorTheme();
  const names = useControlNames();
  // Draws both the value and the placeholder's no-break space, so the bar has the height of
  // whichever text style `isProminent` picks.
  const draw = (text: string) =>
    isProminent ? <Figure size="header5">{text}</Figure> : <SarvoText.body1>{text}</SarvoText.body1>;
  return (
    <View style={styles.box} testID={testID}>
      <View style={styles.label}>
        <SarvoText.caption2
          color={textSecondary}
          maxLines={onInfoTap ? 2 : undefined}
          style={styles.labelText}
        >
          {label}
        </SarvoText.caption2>
        {onInfoTap && (
          <TappableIcon
            name="information_circle_outline"
            size={16}
            color={error}
            label={`${label}: ${names.information}`}
            onPress={onInfoTap}
          />
        )}
      </View>
      {isLoading && (
        <SarvoShimmer isLoading>
          {/* As high as the value, so that nothing moves when it comes. */}
          <View style={[styles.placeholder, { backgroundColor: white }]}>{draw('\u00a0')}</View>
        </SarvoShimmer>
      )}
      {!isLoading && value !== undefined && draw(value)}
    </View>
  );
}

/**
 * `labelText` may shrink, so a long label wraps instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', gap: spacing.xs, paddingHorizontal: 12, paddingVertical: spacing.s },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  labelText: { flexShrink: 1 },
  placeholder: { width: '60%', borderRadius: radius.s },
});
