import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Dimensions, Easing, PanResponder } from 'react-native';
import { nativeDriver } from '../utils/nativeDriver.ts';

/** Pulled down this far, or flicked this fast, a sheet closes when it is let go. */
const farEnough = 80;
const fastEnough = 0.7;

/** Slides a sheet in from below, and lets its handle be pulled down. */
export function useSheetSlide(onDismiss: () => boolean) {
  const [translateY] = useState(() => new Animated.Value(Dimensions.get('window').height));
  const dismiss = useEffectEvent(onDismiss);
  const [handle] = useState(
    () =>
      PanResponder.create({
        onStartShouldSetPanResponder: () => true,
        onPanResponderMove: (_, { dy }) => translateY.setValue(Math.max(0, dy)),
        onPanResponderRelease: (_, { dy, vy }) => {
          const isPulled = dy > farEnough || (dy > 0 && vy > fastEnough);
          if (!isPulled || !dismiss()) slideIn(translateY);
        },
        onPanResponderTerminate: () => slideIn(translateY),
      }).panHandlers,
  );
  useEffect(() => slideIn(translateY), [translateY]);
  return { translateY, handle };
}

function slideIn(translateY: Animated.Value): void {
  const easing = Easing.bezier(0, 0, 0.2, 1);
  Animated.timing(translateY, { toValue: 0, duration: 250, easing, ...nativeDriver }).start();
}
