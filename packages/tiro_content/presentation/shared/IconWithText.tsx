import '../pictures.ts';
import { StyleSheet, View } from 'react-native';
import { AssetSvgImage, SarvoText, spacing } from 'sarvo_ui';

interface IconWithTextProps {
  readonly asset: string;
  readonly title?: string;
  readonly text: string;
}

/** Stands in the place of a list that has nothing to show. */
export function IconWithText({ asset, title, text }: IconWithTextProps) {
  return (
    <View style={styles.column}>
      <AssetSvgImage package="tiro_content" name={asset} width={110} height={110} />
      {title !== undefined && <SarvoText.header6 textAlign="center">{title}</SarvoText.header6>}
      <SarvoText.body2 textAlign="center" aria-live="polite">
        {text}
      </SarvoText.body2>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.m, paddingHorizontal: spacing.xl, paddingTop: 64 },
});
