/*
 * Finds the largest size at which the text fits by trying sizes in the DOM, one pixel at a time.
 * The outer view reports the room, the inner text its real width, and the result goes into state
 * so that later renders keep it. The search runs again when the room, the sizes or the text
 * change, and when the letters themselves change width.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Text, type TextProps, View } from 'react-native';

interface FittedTextProps extends Pick<TextProps, 'style' | 'testID'> {
  readonly fontSize: number;
  readonly minFontSize: number;
  readonly children: string;
}

/** One line whose letters shrink until it fits. */
export function FittedText({ fontSize, minFontSize, style, testID, children }: FittedTextProps) {
  const line = useRef(null);
  const letters = useRef(null);
  // 0 until the first layout, and `fit` waits for that.
  const [room, setRoom] = useState(0);
  const [shown, setShown] = useState(fontSize);
  const fit = useEffectEvent(() => {
    const [element, text] = [line.current, letters.current] as (HTMLElement | null)[];
    if (!element || !text || room === 0) return;
    let fitting = fontSize + 1;
    // Starts at `fontSize` itself, as one is taken off before the first try. Each size is written
    // to the element and measured at once, without a render in between. At `minFontSize` it stops
    // even if the text is still too wide.
    do {
      fitting--;
      element.style.fontSize = `${fitting}px`;
    } while (fitting > minFontSize && text.getBoundingClientRect().width > room);
    setShown(fitting);
  });
  // A layout effect runs before the browser paints, so the sizes tried are not seen.
  useLayoutEffect(() => fit(), [room, fontSize, minFontSize, children]);
  useEffect(() => {
    // Customers may have their browser space the letters more.
    const observer = new ResizeObserver(() => fit());
    if (letters.current) observer.observe(letters.current);
    return () => observer.disconnect();
  }, []);
  return (
    <View style={{ width: '100%' }} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <Text ref={line} testID={testID} numberOfLines={1} style={[style, { fontSize: shown }]}>
        <Text ref={letters} style={wide}>
          {children}
        </Text>
      </Text>
    </View>
  );
}

/** As wide as its letters, which tells when they need more room. */
const wide = { display: 'inline-block' } as object;
