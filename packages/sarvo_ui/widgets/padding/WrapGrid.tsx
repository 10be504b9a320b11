import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Children side by side, going on in a new line where the width ends. */
export function WrapGrid({ children }: { readonly children: ReactNode }) {
  return (
    <View style={styles.box}>
      <View style={styles.flow}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center' },
  flow: { flexDirection: 'row', flexWrap: 'wrap' },
});
