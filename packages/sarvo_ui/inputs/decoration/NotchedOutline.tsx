/*
 * Draws a field's border as a row of three pieces: a start with the left corners, a notch with
 * only a bottom line, and an end that fills the rest. An invisible copy of the label gives the
 * notch its width. Without a label the notch is left out and the outer pieces meet in a closed
 * outline.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Color } from '../../themes/colors.ts';
import { radius, spacing } from '../../themes/layout.ts';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import { floatingScale } from './FloatingLabel.tsx';

interface NotchedOutlineProps {
  readonly color: Color;
  /** The text that the outline leaves room for. */
  readonly label: string | undefined;
}

/** A rounded outline, open at the top where a label stands in it, so that any ground may lie behind. */
export function NotchedOutline({ color, label }: NotchedOutlineProps) {
  const { body2 } = useTextStyleTheme();
  // The floating label shrinks by a transform, which doesn't change the room it takes in the
  // layout. The copy needs a font that is really smaller, so 14 would become 12 at 6/7.
  const scaled = {
    fontSize: (body2.fontSize ?? 0) * floatingScale,
    letterSpacing: (body2.letterSpacing ?? 0) * floatingScale,
  };
  const borderColor = color;
  return (
    <View style={styles.outline} aria-hidden importantForAccessibility="no-hide-descendants">
      <View style={[styles.start, { borderColor }]} />
      {label !== undefined && (
        <View style={[styles.notch, { borderColor }]}>
          <Text allowFontScaling={false} numberOfLines={1} style={[body2, scaled, styles.room]}>
            {label}
          </Text>
        </View>
      )}
      <View style={[styles.end, { borderColor }]} />
    </View>
  );
}

/**
 * The start's width and the notch's padding add up to spacing.m, where the floating label begins;
 * change them together. A long label shrinks the notch, while the end keeps room for its corners.
 */
const styles = StyleSheet.create({
  outline: { ...StyleSheet.absoluteFill, flexDirection: 'row', pointerEvents: 'none' },
  start: {
    width: spacing.m - spacing.xs,
    borderWidth: 1,
    borderRightWidth: 0,
    borderTopLeftRadius: radius.s,
    borderBottomLeftRadius: radius.s,
  },
  notch: { flexShrink: 1, borderBottomWidth: 1, paddingHorizontal: spacing.xs },
  room: { opacity: 0 },
  end: {
    flex: 1,
    minWidth: spacing.m - spacing.xs,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderTopRightRadius: radius.s,
    borderBottomRightRadius: radius.s,
  },
});
