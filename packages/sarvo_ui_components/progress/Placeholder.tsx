import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SarvoText, spacing, useColorTheme } from 'sarvo_ui';

interface PlaceholderProps {
  readonly image: ReactNode;
  readonly title?: string | undefined;
  readonly text: string;
}

/** Stands in the place of a list or a card that has nothing to show, and says why. */
export function Placeholder({ image, title, text }: PlaceholderProps) {
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.column}>
      {image}
      {title !== undefined && <SarvoText.subtitle2 textAlign="center">{title}</SarvoText.subtitle2>}
      <SarvoText.body2 textAlign="center" color={textSecondary}>
        {text}
      </SarvoText.body2>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: spacing.xs } });
