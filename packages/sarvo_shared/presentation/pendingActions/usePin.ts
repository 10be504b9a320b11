import { type Animated, Easing } from 'react-native';
import { useFollowing } from 'sarvo_ui';

/** Moves between an action's look in its place on the home screen and under the app bar, where it sticks. */
export function usePin(pinned: boolean, duration: number) {
  const pin = useFollowing(pinned ? 1 : 0, { duration, easing: Easing.inOut(Easing.ease), isSize: true });
  return (loose: number, stuck: number): Animated.AnimatedInterpolation<number> =>
    pin.interpolate({ inputRange: [0, 1], outputRange: [loose, stuck] });
}
