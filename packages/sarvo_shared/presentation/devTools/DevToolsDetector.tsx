import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTopSwipe } from './useTopSwipe.ts';

/** Watches touches on their way through the whole app; whatever they meet below still gets them. */
export function DevToolsDetector({ children }: { readonly children: ReactNode }) {
  const { begin, move, end } = useTopSwipe();
  return (
    <View
      style={styles.area}
      onTouchStart={({ nativeEvent }) => begin(nativeEvent.pageX, nativeEvent.pageY)}
      onTouchMove={({ nativeEvent }) => move(nativeEvent.pageX)}
      onTouchEnd={end}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
