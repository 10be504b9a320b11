import { useEffect, useRef, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { motion } from '../../utils/motion.ts';
import { nativeDriver } from '../../utils/nativeDriver.ts';

interface FollowingOptions {
  /** Where it starts; at the first target when left out. */
  readonly from?: number;
  readonly duration: number;
  readonly easing: EasingFunction;
  /** Sizes can't be moved without JavaScript; transforms and opacity can. */
  readonly isSize?: boolean;
}

/** A value that moves to each new target from wherever it is. */
export function useFollowing(target: number, { from, duration, easing, isSize }: FollowingOptions) {
  const [value] = useState(() => new Animated.Value(from ?? target));
  /** Where it rests; nowhere while it moves. */
  const place = useRef<number | undefined>(from ?? target);
  useEffect(() => {
    // Each step draws the view again in the browser, also one that leads nowhere.
    if (place.current === target) return;
    place.current = undefined;
    const driver = isSize ? { useNativeDriver: false } : nativeDriver;
    const animation = Animated.timing(value, {
      toValue: target,
      duration: motion.isReduced ? 0 : duration,
      easing,
      ...driver,
    });
    animation.start(({ finished }) => {
      if (finished) place.current = target;
    });
    return () => animation.stop();
  }, [value, target, duration, easing, isSize]);
  return value;
}
