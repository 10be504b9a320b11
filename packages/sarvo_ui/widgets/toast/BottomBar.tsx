import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

interface BottomBarProps {
  readonly margin: ViewStyle;
  readonly children: ReactNode;
}

/** Holds its child at the bottom, above what the phone itself shows there. */
export function BottomBar({ margin, children }: BottomBarProps) {
  return (
    <View style={styles.area}>
      <View style={margin}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingBottom: initialWindowMetrics?.insets.bottom ?? 0,
    pointerEvents: 'box-none',
  },
});
