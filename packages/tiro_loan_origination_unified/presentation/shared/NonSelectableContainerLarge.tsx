/*
 * Lays out an icon beside a column that holds the content and, beneath it, an optional button.
 * With a button the row aligns icon and column at the top; without one it centres them against
 * each other.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from 'sarvo_ui';

interface NonSelectableContainerLargeProps {
  readonly icon: ReactNode;
  readonly content: ReactNode;
  /** A `TertiaryButton`. */
  readonly button?: ReactElement | undefined;
}

export function NonSelectableContainerLarge({ icon, content, button }: NonSelectableContainerLargeProps) {
  return (
    <View style={[styles.row, { alignItems: button ? 'flex-start' : 'center' }]}>
      {icon}
      <View style={styles.texts}>
        {content}
        {button}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing.xs },
});
