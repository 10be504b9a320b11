import { useLayoutEffect, useRef, useState } from 'react';
import { Text, type TextProps, View } from 'react-native';

interface FittedTextProps extends Pick<TextProps, 'style' | 'testID'> {
  readonly fontSize: number;
  readonly minFontSize: number;
  readonly children: string;
}

/** One line whose letters shrink until it fits. */
export function FittedText({ fontSize, minFontSize, style, testID, children }: FittedTextProps) {
  const line = useRef(null);
  const [room, setRoom] = useState(0);
  const [shown, setShown] = useState(fontSize);
  useLayoutEffect(() => {
    const element = line.current as HTMLElement | null;
    if (element === null || room === 0) return;
    // An element's own width is rounded: the last letters may not fit by a fraction.
    const letters = document.createRange();
    letters.selectNodeContents(element);
    let fitting = fontSize + 1;
    do {
      fitting--;
      element.style.fontSize = `${fitting}px`;
    } while (fitting > minFontSize && letters.getBoundingClientRect().width > room);
    setShown(fitting);
  }, [room, fontSize, minFontSize, children]);
  return (
    <View style={{ width: '100%' }} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <Text ref={line} testID={testID} numberOfLines={1} style={[style, { fontSize: shown }]}>
        {children}
      </Text>
    </View>
  );
}
