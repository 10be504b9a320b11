import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

interface UnrolledProps {
  /** How much of the child's height shows, from 0 to 1. */
  readonly fraction: Animated.Value;
  /** Nothing shows and nothing is about to: the child is out of reach for everybody. */
  readonly isGone: boolean;
  readonly children: ReactNode;
}

/** Cuts its child off from below and takes only the height that is left. */
export function Unrolled({ fraction, isGone, children }: UnrolledProps) {
  const [height, setHeight] = useState(0);
  return (
    <Animated.View style={[styles.window, { height: Animated.multiply(fraction, height) }]}>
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
  window: { alignSelf: 'stretch', overflow: 'hidden' },
  child: { position: 'absolute', top: 0, left: 0, right: 0 },
  gone: { display: 'none' },
});
