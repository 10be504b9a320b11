import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '../../themes/layout.ts';

interface HorizontalButtonsLayoutProps {
  /** A `PrimaryButton`, at the right. */
  readonly primaryButton: ReactElement;
  /** A `SecondaryButton`, at the left. */
  readonly secondaryButton?: ReactElement | undefined;
  readonly widePadding?: boolean;
}

/** A screen's or dialog's buttons side by side, equally wide. */
export function HorizontalButtonsLayout({
  primaryButton,
  secondaryButton,
  widePadding = false,
}: HorizontalButtonsLayoutProps) {
  return (
    <View style={[styles.row, widePadding && styles.wide]}>
      {secondaryButton && <View style={styles.half}>{secondaryButton}</View>}
      <View style={styles.half}>{primaryButton}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: 12 },
  wide: { paddingHorizontal: spacing.l, paddingBottom: spacing.l },
  half: { flex: 1 },
});
