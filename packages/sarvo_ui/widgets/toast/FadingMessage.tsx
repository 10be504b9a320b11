import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { nativeDriver } from '../../utils/nativeDriver.ts';
import type { Message } from './MessageQueue.ts';

interface FadingMessageProps {
  readonly message: Message;
  readonly onGone: () => void;
}

const fadeDuration = 350;

/** Fades a message in, and out again when its time is over or it was answered. */
export function FadingMessage({ message, onGone }: FadingMessageProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isLeaving, setIsLeaving] = useState(false);
  const onFaded = useEffectEvent(onGone);

  useEffect(() => {
    const fade = { toValue: isLeaving ? 0 : 1, duration: fadeDuration, easing: Easing.ease };
    Animated.timing(opacity, { ...fade, ...nativeDriver }).start();
    const next = () => (isLeaving ? onFaded() : setIsLeaving(true));
    const timer = setTimeout(next, isLeaving ? fadeDuration : message.duration);
    return () => clearTimeout(timer);
  }, [opacity, isLeaving, message]);

  return (
    <Animated.View style={[styles.fill, isLeaving ? styles.leaving : styles.staying, { opacity }]}>
      {message.draw(() => setIsLeaving(true))}
    </Animated.View>
  );
}

// Browsers know `box-none` in a style sheet only. Without it, nothing below could be tapped.
const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  staying: { pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
});
