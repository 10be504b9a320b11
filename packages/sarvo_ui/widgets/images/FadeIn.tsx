import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

interface FadeInProps {
  readonly isShown: boolean;
  readonly children: ReactNode;
}

/** Fills the space of its parent, invisible until it is to be seen. */
export function FadeIn({ isShown, children }: FadeInProps) {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));
  useEffect(() => {
    if (isShown) Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start();
  }, [opacity, isShown]);
  return <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>{children}</Animated.View>;
}
