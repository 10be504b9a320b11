/*
 * Draws a round button that floats over the top edge of its parent and passes taps on to its
 * caller. It keeps no state of its own.
 */
import '../assets/pictures.ts';
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, useColorTheme } from 'sarvo_ui';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

/** The round button in the middle of the navigation bar, a little above its edge. */
export function AssistantButton({ onPress }: { readonly onPress: () => void }) {
  const { backgroundBlueLight } = useColorTheme();
  const l10n = useL10n(L10nTiroHome);
  return (
    <View style={styles.place}>
      <Pressable
        role="button"
        aria-label={l10n.mainTabVelmora}
        onPress={onPress}
        testID="__mainScreenVelmoraFab__"
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: backgroundBlueLight },
          pressed && styles.pressed,
        ]}
      >
        <AssetSvgImage package="tiro_home_core" name="assets/images/velmora.svg" height={44} />
      </Pressable>
    </View>
  );
}

const size = 56;

/**
 * The button is taken out of the layout and starts 4 above its parent. With a radius of 56 / 2 =
 * 28 its middle lies at 28 - 4 = 24 below the edge, just where the bar's notch has its own. Change
 * one and the other has to follow.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: -4, alignSelf: 'center' },
  button: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.8 },
});
