import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { Color } from '../../themes/colors.ts';
import { spacing } from '../../themes/layout.ts';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import { useFollowing } from '../../widgets/animation/useFollowing.ts';

interface FloatingLabelProps {
  readonly color: Color;
  readonly isFloating: boolean;
  /** It has to get out of the way at once. */
  readonly isOverText: boolean;
  readonly hasTrailing: boolean;
  /** A screen reader reads it; otherwise the field itself carries the name. */
  readonly isRead: boolean;
  readonly children: string;
}

/** How much smaller the label is on the outline than in the field. */
export const floatingScale = 6 / 7;

/** A field's label: in the empty field like a placeholder, otherwise on its outline. */
export function FloatingLabel(props: FloatingLabelProps) {
  const { color, isFloating, isOverText, hasTrailing, isRead, children } = props;
  const { body2 } = useTextStyleTheme();
  const place = useFollowing(isFloating ? 1 : 0, { duration: isOverText ? 0 : 150, easing });

  const at = (resting: number, floating: number) =>
    place.interpolate({ inputRange: [0, 1], outputRange: [resting, floating] });
  const transform = [{ translateY: at(0, -26) }, { scale: at(1, floatingScale) }];
  return (
    <View
      style={[styles.area, hasTrailing && !isFloating && styles.besideTrailing]}
      aria-hidden={!isRead}
      importantForAccessibility={isRead ? 'auto' : 'no-hide-descendants'}
    >
      <Animated.Text
        allowFontScaling={false}
        numberOfLines={isFloating ? 1 : 2}
        style={[body2, styles.label, { color, transform }]}
      >
        {children}
      </Animated.Text>
    </View>
  );
}

const easing = Easing.out(Easing.ease);

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    left: spacing.m,
    right: spacing.m,
    top: 0,
    height: 52,
    justifyContent: 'center',
    alignItems: 'flex-start',
    pointerEvents: 'none',
  },
  besideTrailing: { right: spacing.m + 32 },
  label: { maxWidth: '100%', transformOrigin: 'left center' },
});
