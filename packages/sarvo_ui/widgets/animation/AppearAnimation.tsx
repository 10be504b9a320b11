/*
 * Moves height and opacity from 0 to 1 over the same time but along different curves, each with
 * its own value from `useFollowing`.
 */
import type { ReactNode } from 'react';
import { Animated, Easing } from 'react-native';
import { Unrolled } from './Unrolled.tsx';
import { useFollowing } from './useFollowing.ts';

const duration = 300;
/**
 * Halfway, at 150 ms, the height has reached 1 - 0.5³ = 0.875 of its full size but the opacity
 * only 0.5³ = 0.125: room is made before the child is clearly seen.
 */
const growth = Easing.out(Easing.cubic);
const fade = Easing.in(Easing.cubic);

/** Grows and fades its child in once, when it is first shown. */
export function AppearAnimation({ children }: { readonly children: ReactNode }) {
  const fraction = useFollowing(1, { from: 0, duration, easing: growth, isSize: true });
  // Not marked as a size, so it uses the shared `nativeDriver`, while the height runs in
  // JavaScript. The two values sit on separate views, so that no view mixes drivers.
  const opacity = useFollowing(1, { from: 0, duration, easing: fade });
  return (
    <Animated.View style={{ opacity }}>
      <Unrolled fraction={fraction} isGone={false}>
        {children}
      </Unrolled>
    </Animated.View>
  );
}
