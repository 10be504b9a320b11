import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePageWidth } from '../../utils/usePageWidth.ts';

/** Of an `OptionItem`. */
const columnWidth = 120;

/** Pictures to choose from side by side, going on in a new line where the width ends. */
export function WrapGrid({ children }: { readonly children: ReactNode }) {
  // As wide as its columns, or several lines would not stand in the middle.
  const maxWidth = Math.floor(usePageWidth() / columnWidth) * columnWidth;
  return (
    <View style={styles.box}>
      <View style={[styles.flow, { maxWidth }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center' },
  flow: { flexDirection: 'row', flexWrap: 'wrap' },
});
