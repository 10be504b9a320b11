/*
 * Lays out a picture beside a column of title, optional subtitle, description and action. The
 * block itself can't be pressed; only the action passed in may react.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing } from '../themes/layout.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface NonSelectableInfoBlockLargeProps {
  /** Drawn 56 by 56. */
  readonly image: ReactNode;
  readonly title: string;
  /**
   * When left out, no element is drawn for it, so the column has no doubled gap between title and
   * description.
   */
  readonly subtitle?: string;
  readonly description: string;
  /** A `TertiaryButton`. */
  readonly action: ReactElement;
}

export function NonSelectableInfoBlockLarge({
  image,
  title,
  subtitle,
  description,
  action,
}: NonSelectableInfoBlockLargeProps) {
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.block}>
      <View style={styles.image}>{image}</View>
      <View style={styles.texts}>
        <SarvoText.subtitle2 testID="__titleText__">{title}</SarvoText.subtitle2>
        {subtitle && <SarvoText.body2 testID="__subtitleRichText__">{subtitle}</SarvoText.body2>}
        <SarvoText.body2 color={textSecondary} testID="__descriptionText__">
          {description}
        </SarvoText.body2>
        {action}
      </View>
    </View>
  );
}

/**
 * The texts take the width that the 56 of the picture leaves, so a long description wraps beside
 * it. `flex-start` in their column keeps the action as wide as its own content instead of
 * stretching it.
 */
const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.m, padding: spacing.m },
  image: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing.xs },
});
