/*
 * Draws a picture with a title and the steps of a how-to beside it. The description is split at
 * line breaks and trimmed, so "Open the app\n  Tap Pay" becomes two lines without the indent. The
 * untrimmed lines serve as React keys, so they have to differ within a description.
 */
import { StyleSheet, View } from 'react-native';
import { SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { type IntroPicture, introPicture } from './introPictures.ts';

interface ContractIntroHowToItemProps {
  readonly picture: IntroPicture;
  readonly title: string;
  /** A line for each step. */
  readonly description: string;
}

/** One thing that the customer can do with a product, and how. */
export function ContractIntroHowToItem({ picture, title, description }: ContractIntroHowToItemProps) {
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.row}>
      {introPicture(picture, 28)}
      <View style={styles.texts}>
        <SarvoText.subtitle2>{title}</SarvoText.subtitle2>
        {description.split('\n').map((step) => (
          <SarvoText.body2 key={step} color={textSecondary}>
            {step.trim()}
          </SarvoText.body2>
        ))}
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the picture leaves, so long steps wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
});
