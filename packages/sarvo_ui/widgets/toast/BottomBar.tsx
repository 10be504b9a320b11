import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { PageColumn } from '../../containers/PageColumn.tsx';

interface BottomBarProps {
  readonly margin: ViewStyle;
  readonly children: ReactNode;
}

/** Holds its child at the bottom of the page, above what the phone itself shows there. */
export function BottomBar({ margin, children }: BottomBarProps) {
  return (
    <PageColumn style={styles.area}>
      <View style={margin}>{children}</View>
    </PageColumn>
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
