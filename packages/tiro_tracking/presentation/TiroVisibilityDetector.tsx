import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, View, type ViewInstance } from 'react-native';
import type { TiroVisibilityDetectorProps } from './TiroVisibilityDetectorProps.ts';

const lookEvery = 500;

/** Tells each time that all of its content has come into sight. Phones tell nobody of it, so it looks by itself. */
export function TiroVisibilityDetector({ children, onVisible }: TiroVisibilityDetectorProps) {
  const view = useRef<ViewInstance>(null);
  const tell = useEffectEvent(onVisible);
  useEffect(() => {
    let wasVisible = false;
    const look = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        const window = Dimensions.get('window');
        const isInside = x >= 0 && y >= 0 && x + width <= window.width && y + height <= window.height;
        const isVisible = isInside && width > 0 && height > 0;
        if (isVisible && !wasVisible) tell();
        wasVisible = isVisible;
      });
    const timer = setInterval(look, lookEvery);
    return () => clearInterval(timer);
  }, []);
  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}
