import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View, type ViewInstance } from 'react-native';
import type { EndSensorProps } from './EndSensorProps.ts';

const lookEvery = 200;

/** Stands at the end of a list. Phones tell nobody what is in sight, so it looks by itself. */
export function EndSensor({ isHorizontal, onNear }: EndSensorProps) {
  const sensor = useRef<ViewInstance>(null);
  const tell = useEffectEvent(onNear);
  useEffect(() => {
    const look = () =>
      sensor.current?.measureInWindow((x, y, width, height) => {
        const window = Dimensions.get('window');
        // On a hidden tab it has no size at all.
        const isShown = width > 0 || height > 0;
        const isNear = isHorizontal ? x < 2 * window.width : y < 2 * window.height;
        if (!isShown || !isNear) return;
        clearInterval(timer);
        tell();
      });
    const timer = setInterval(look, lookEvery);
    return () => clearInterval(timer);
  }, [isHorizontal]);
  return <View ref={sensor} collapsable={false} />;
}
