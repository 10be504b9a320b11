/*
 * Sets an icon beside a title and an optional subtitle, aligned at the top so that the icon stays
 * by the title when the texts wrap.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface IconedInfoListItemProps {
  /** Drawn 32 by 32. */
  readonly icon: ReactNode;
  readonly title: string;
  /**
   * An empty string counts as none and leaves no blank line.
   */
  readonly subtitle?: string | undefined;
  readonly testID?: string;
}

export function IconedInfoListItem({ icon, title, subtitle, testID }: IconedInfoListItemProps) {
  const { white } = useColorTheme();
  return (
    <View style={[styles.row, { backgroundColor: white }]} testID={testID}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        <SarvoText.subtitle2 style={styles.title}>{title}</SarvoText.subtitle2>
        {subtitle ? <SarvoText.body2>{subtitle}</SarvoText.body2> : null}
      </View>
    </View>
  );
}

const iconSize = 32;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.m, padding: spacing.m },
  icon: { width: iconSize, height: iconSize, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: spacing.xs },
  // One line of it stands beside the middle of the icon.
  title: { paddingVertical: (iconSize - 20) / 2 },
});
