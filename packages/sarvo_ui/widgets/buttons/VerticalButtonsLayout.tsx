/*
 * Stacks up to four buttons in a centred column, in a fixed order; one that is left out takes
 * neither room nor gap.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

interface VerticalButtonsLayoutProps {
  readonly primaryButton?: ReactElement | undefined;
  readonly secondaryButton?: ReactElement | undefined;
  readonly tertiaryButton?: ReactElement | undefined;
  readonly linkButton?: ReactElement | undefined;
}

/** A screen's or dialog's buttons, the most important one on top. */
export function VerticalButtonsLayout({
  primaryButton,
  secondaryButton,
  tertiaryButton,
  linkButton,
}: VerticalButtonsLayoutProps) {
  return (
    <View style={styles.column}>
      {primaryButton}
      {secondaryButton}
      {tertiaryButton}
      {linkButton}
    </View>
  );
}

/**
 * `SarvoOverlay` counts on this padding of 12 in its `buttonInset`, so the two must change
 * together.
 */
const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 12, padding: 12 } });
