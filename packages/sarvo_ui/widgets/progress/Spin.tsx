/*
 * Turns its child by looping one animated value from 0 to 1 and reading it as an angle. The value
 * is kept in state, so a new render does not start it over.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '../../utils/nativeDriver.ts';

interface SpinProps {
  /** Milliseconds for one turn. */
  readonly period: number;
  readonly children: ReactNode;
}

/** Turns its child for as long as it is shown. */
export function Spin({ period, children }: SpinProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Linear, as an easing would slow the turn down at every seam.
    const options = { toValue: 1, duration: period, easing: Easing.linear, ...nativeDriver };
    const loop = Animated.loop(Animated.timing(turn, options));
    loop.start();
    // Runs on unmount and before a new period takes over, so two loops never drive the same value.
    return () => loop.stop();
  }, [turn, period]);
  // 0 and 360 degrees look alike, which hides the jump back to 0.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}
