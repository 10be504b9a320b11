/*
 * Draws a centred row of a shop icon, the app bar logo and the title "Golden". The logo takes the
 * theme's primary text colour, so it follows the theme, and the caller's test identifier sits on
 * the row.
 */
import { StyleSheet, View } from 'react-native';
import { AssetSvgImage, SarvoIcon, SarvoText, useColorTheme } from 'sarvo_ui';

export function GoldenHeader({ testID }: { readonly testID: string }) {
  const { textPrimary } = useColorTheme();
  return (
    <View style={styles.row} testID={testID}>
      <SarvoIcon name="shop_outline" size={32} />
      <AssetSvgImage
        package="sarvo_ui_components"
        name="assets/logo/appbar_tarvel_logo.svg"
        height={32}
        color={textPrimary}
      />
      <SarvoText.header5>Golden</SarvoText.header5>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, padding: 12 },
});
