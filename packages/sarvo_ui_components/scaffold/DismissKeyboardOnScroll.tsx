/*
 * Remembers where a touch began and compares each move with it, up or down alike; sideways moves
 * don't count. It only listens to touches, so the content inside can still scroll.
 */
import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { dismissKeyboard } from './dismissKeyboard';

interface DismissKeyboardOnScrollProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A finger that moves less than this only taps: browsers allow 15. */
const slop = 16;

/** Closes the keyboard as soon as a finger drags. */
export function DismissKeyboardOnScroll({ style, children }: DismissKeyboardOnScrollProps) {
  const start = useRef<number>(null);
  const onTouchStart = (event: GestureResponderEvent) => {
    start.current = heightOf(event);
  };
  const onTouchMove = (event: GestureResponderEvent) => {
    // From 300, a move to 285 is 15 and still a tap; 284 makes 16 and closes the keyboard.
    if (start.current === null || Math.abs(heightOf(event) - start.current) < slop) return;
    // Closes once per drag: further moves are ignored until the next touch starts.
    start.current = null;
    dismissKeyboard();
  };
  return (
    <View onTouchStart={onTouchStart} onTouchMove={onTouchMove} style={style}>
      {children}
    </View>
  );
}

function heightOf({ nativeEvent }: GestureResponderEvent): number {
  return nativeEvent.touches[0]?.pageY ?? 0;
}
