import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import { AssetSvgImage } from 'sarvo_ui';

/** The lender's name, as it stands at the top of the sign-in screens. */
export function TarvelLogoSmall() {
  return (
    <View style={styles.centre}>
      <AssetSvgImage
        package="tiro_auth"
        name="assets/svg/tarvel_one_line.svg"
        width={80}
        height={34}
        label="Tarvel"
      />
    </View>
  );
}

const styles = StyleSheet.create({ centre: { alignItems: 'center' } });
