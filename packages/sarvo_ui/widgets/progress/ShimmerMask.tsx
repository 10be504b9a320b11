import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '../../utils/nativeDriver.ts';

interface ShimmerMaskProps {
  readonly isActive: boolean;
  readonly children: ReactNode;
}

// Black this thin reads as the two greys of the shimmer on white, and as a shade of any other ground.
const base = 0.18;
const highlight = 0.07;

/** Its child as a grey shape that breathes, out of reach for fingers and screen readers. */
export function ShimmerMask({ isActive, children }: ShimmerMaskProps) {
  const [opacity] = useState(() => new Animated.Value(base));
  useEffect(() => {
    if (!isActive) return;
    const easing = Easing.inOut(Easing.ease);
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 750, easing, ...nativeDriver });
    const loop = Animated.loop(Animated.sequence([to(highlight), to(base)]));
    loop.start();
    return () => loop.stop();
  }, [opacity, isActive]);
  return (
    <Animated.View
      accessibilityElementsHidden={isActive}
      importantForAccessibility={isActive ? 'no-hide-descendants' : 'auto'}
      pointerEvents={isActive ? 'none' : 'auto'}
      style={isActive && { opacity, filter: [{ brightness: 0 }] }}
    >
      {children}
    </Animated.View>
  );
}
