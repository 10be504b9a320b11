/*
 * Draws a title above a bordered frame and centres whatever children it is given inside that
 * frame.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';

interface InformationBlockProps {
  readonly title: string;
  readonly children: ReactNode;
}

/** Something to remember, in a frame under its name. */
export function InformationBlock({ title, children }: InformationBlockProps) {
  // The border colour comes from the theme and is therefore added at render time, while the static
  // styles below hold the measurements.
  const { textSecondary, grey6 } = useColorTheme();
  return (
    <View style={styles.block}>
      <SarvoText.body2 color={textSecondary}>{title}</SarvoText.body2>
      <View style={[styles.frame, { borderColor: grey6 }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: spacing.m, gap: spacing.s },
  frame: { alignItems: 'center', padding: spacing.m, borderWidth: 1, borderRadius: radius.m },
});
