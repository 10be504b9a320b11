/*
 * Lays out a picture beside a title and its description. The picture keeps its own width and the
 * texts share what is left, so callers choose the picture's size. Nothing here can be tapped.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface InfoTileProps {
  readonly picture: ReactNode;
  readonly title: string;
  /**
   * Drawn over at most four lines.
   */
  readonly description: string;
}

/** A picture, a title, and a few lines about it. */
export function InfoTile({ picture, title, description }: InfoTileProps) {
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.tile}>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.texts}>
        <SarvoText.subtitle2 style={styles.title}>{title}</SarvoText.subtitle2>
        <SarvoText.body2 color={textSecondary} maxLines={4} style={styles.description}>
          {description}
        </SarvoText.body2>
      </View>
    </View>
  );
}

/**
 * The picture and the title have the same padding of 12 above them, so their tops start level. The
 * space below comes from the description, which keeps stacked tiles apart without a gap between
 * them.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.m, paddingHorizontal: spacing.m },
  picture: { paddingTop: 12 },
  texts: { flex: 1 },
  title: { paddingTop: 12, paddingBottom: spacing.xs },
  description: { paddingBottom: spacing.m },
});
