import '../assets/pictures.ts';
import { StyleSheet, View } from 'react-native';
import { AssetSvgImage, SarvoText, spacing, useColorTheme } from 'sarvo_ui';

interface LoansPlaceholderProps {
  readonly picture: 'contract' | 'search_failed';
  readonly title: string;
  readonly subtitle: string;
}

/** Tells that there is nothing to list, and why. */
export function LoansPlaceholder({ picture, title, subtitle }: LoansPlaceholderProps) {
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.column}>
      <AssetSvgImage package="tiro_home_core" name={`assets/images/${picture}.svg`} width={80} height={80} />
      <SarvoText.subtitle2 textAlign="center">{title}</SarvoText.subtitle2>
      <SarvoText.body2 textAlign="center" color={textSecondary}>
        {subtitle}
      </SarvoText.body2>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: spacing.xs } });
