/*
 * Shows a header that opens and closes what is below it. A press runs `toggle`, which flips
 * `isExpanded`; that one state then drives the turn of the arrow, the clip around the children and
 * what a screen reader is told.
 */
import { type ReactNode, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { AnimatedClipRect } from '../widgets/animation/AnimatedClipRect.tsx';
import { useFollowing } from '../widgets/animation/useFollowing.ts';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface ExpansionHeaderRowProps {
  readonly title: string;
  /** What the header opens. */
  readonly children: ReactNode;
  /** Told of each tap, before the header opens or closes. */
  readonly onTap?: (() => void) | undefined;
  readonly initiallyExpanded?: boolean;
  readonly testID?: string | undefined;
}

export function ExpansionHeaderRow({
  title,
  children,
  onTap,
  initiallyExpanded = false,
  testID,
}: ExpansionHeaderRowProps) {
  // `initiallyExpanded` counts for the first draw only. Changing it later neither opens nor closes
  // the header.
  const [isExpanded, setIsExpanded] = useState(initiallyExpanded);
  const { white, grey2 } = useColorTheme();
  // On the first draw `from` equals the target, so a header that starts open has its arrow turned
  // already instead of turning it on arrival.
  const turn = useFollowing(isExpanded ? 1 : 0, {
    from: initiallyExpanded ? 1 : 0,
    duration: 200,
    easing: Easing.linear,
  });
  // Halfway, at 0.5, the arrow stands at 90 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  const toggle = () => {
    // The owner isn't given the new state, and if this call throws, the header stays as it was.
    onTap?.();
    setIsExpanded(!isExpanded);
  };
  return (
    <View testID={testID}>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={toggle}
        style={[styles.header, { backgroundColor: white }]}
      >
        <SarvoText.subtitle1 style={styles.title}>{title}</SarvoText.subtitle1>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <SarvoIcon name="chevron_down_outline" color={grey2} />
        </Animated.View>
      </Pressable>
      <AnimatedClipRect initiallyOpen={initiallyExpanded} open={isExpanded}>
        {children}
      </AnimatedClipRect>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  title: { flex: 1 },
});
