/*
 * Sets an icon beside a single title, centred on each other even when the title wraps.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface TitledInfoListItemProps {
  /** An `AssetSvgImage`, drawn 32 by 32. */
  readonly icon: ReactElement;
  readonly title: string;
}

export function TitledInfoListItem({ icon, title }: TitledInfoListItemProps) {
  const { white } = useColorTheme();
  return (
    <View style={[styles.row, { backgroundColor: white }]}>
      <View style={styles.icon}>{icon}</View>
      <SarvoText.body2 style={styles.title}>{title}</SarvoText.body2>
    </View>
  );
}

/**
 * The icon box keeps its width whatever is drawn in it, so titles in rows below each other start
 * at the same place; the title takes the rest.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  icon: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
