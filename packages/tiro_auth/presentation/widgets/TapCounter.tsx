import { type ReactNode, useRef } from 'react';
import { Pressable } from 'react-native';

interface TapCounterProps {
  readonly children: ReactNode;
  readonly taps: number;
  /** In milliseconds: the longest pause between two taps. */
  readonly window: number;
  readonly onCounted: () => void;
}

/** Hears a series of taps, on something that does not look like a button. */
export function TapCounter({ children, taps, window, onCounted }: TapCounterProps) {
  const series = useRef({ count: 0, last: 0 });
  const onPress = () => {
    const { count, last } = series.current;
    const now = Date.now();
    const reached = now - last <= window ? count + 1 : 1;
    series.current = { count: reached === taps ? 0 : reached, last: now };
    if (reached === taps) onCounted();
  };
  return (
    <Pressable onPress={onPress} accessible={false} tabIndex={-1}>
      {children}
    </Pressable>
  );
}
