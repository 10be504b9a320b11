import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View, type ViewInstance } from 'react-native';
import { followSight } from './followSight.ts';
import type { TiroVisibilityDetectorProps } from './TiroVisibilityDetectorProps.ts';

const lookEvery = 500;

/** Tells whether the customer sees its content. Phones tell nobody of it, so it looks by itself. */
export function TiroVisibilityDetector({
  children,
  whole,
  onVisible,
  onHidden,
}: TiroVisibilityDetectorProps) {
  const view = useRef<ViewInstance>(null);
  const tell = useEffectEvent((sight: 'visible' | 'hidden') =>
    (sight === 'visible' ? onVisible : onHidden)?.(),
  );
  useEffect(() => {
    const look = followSight((sight) => tell(sight), whole);
    const measure = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        const window = Dimensions.get('window');
        look(width && height ? inside(x, width, window.width) * inside(y, height, window.height) : 0);
      });
    const timer = setInterval(measure, lookEvery);
    return () => clearInterval(timer);
  }, [whole]);
  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}

/** Which share of a line lies between 0 and `end`. */
function inside(start: number, length: number, end: number): number {
  return Math.max(0, Math.min(start + length, end) - Math.max(start, 0)) / length;
}
