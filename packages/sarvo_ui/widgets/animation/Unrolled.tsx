import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { spacing } from '../../themes/layout.ts';

interface UnrolledProps {
  /** How much of the child's height shows, from 0 to 1. */
  readonly fraction: Animated.Value;
  /** Nothing shows and nothing is about to: the child is out of reach for everybody. */
  readonly isGone: boolean;
  readonly children: ReactNode;
}

/** The label of a field stands on its outline, and so above the field. */
const labelRoom = spacing.s;

/** Cuts its child off from below and takes only the height that is left. */
export function Unrolled({ fraction, isGone, children }: UnrolledProps) {
  const [height, setHeight] = useState(0);
  const shown = (length: number) => Animated.multiply(fraction, length);
  return (
    <Animated.View style={[styles.window, { height: shown(height), marginTop: shown(-labelRoom) }]}>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.child, isGone && styles.gone]}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { alignSelf: 'stretch', overflow: 'hidden', pointerEvents: 'box-none' },
  child: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingTop: labelRoom,
    pointerEvents: 'box-none',
  },
  gone: { display: 'none' },
});
