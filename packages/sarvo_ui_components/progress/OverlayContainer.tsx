import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { argb } from 'sarvo_ui';

/** A white veil over what lies below, with its child on top. */
export function OverlayContainer({ children }: { readonly children: ReactNode }) {
  return <View style={styles.veil}>{children}</View>;
}

const styles = StyleSheet.create({ veil: { flex: 1, backgroundColor: argb(0xa0ffffff) } });
