/*
 * Chooses what an app bar begins with and colours its icon to suit the bar's background. The
 * colour is settled first, since the close and back buttons share it; the logo keeps the primary
 * colour on every background. The first import binds no name and is there for its side effect
 * alone.
 */
import '../assets/pictures.ts';
import { StyleSheet, View } from 'react-native';
import {
  AssetSvgImage,
  type Color,
  SarvoIconButton,
  spacing,
  useColorTheme,
  useControlNames,
} from 'sarvo_ui';

export type SarvoAppBarLeading = 'goBack' | 'close' | 'logo' | 'none';

interface AppBarLeadingProps {
  readonly kind: SarvoAppBarLeading;
  readonly onGoBack: (() => void) | undefined;
  readonly onClose: (() => void) | undefined;
  readonly backgroundColor: Color | undefined;
}

/** What stands before the title. */
export function AppBarLeading({ kind, onGoBack, onClose, backgroundColor }: AppBarLeadingProps) {
  const { backgroundGreyDark, grey1, info, primary, white } = useColorTheme();
  const names = useControlNames();
  // Backgrounds are compared with the theme's own values, so another shade of grey counts as no
  // grey and gets `primary`, as does `undefined`.
  const onGrey = backgroundColor === backgroundGreyDark ? grey1 : primary;
  // `info` is checked before the rest: white on it, `grey1` on the dark grey, `primary` elsewhere.
  const icon = { iconSize: 24, color: backgroundColor === info ? white : onGrey };
  switch (kind) {
    case 'none':
      return null;
    case 'logo':
      return (
        <View style={styles.logo}>
          <AssetSvgImage
            package="sarvo_ui_components"
            name="assets/logo/appbar_tarvel_logo.svg"
            height={32}
            color={primary}
            label="Tarvel"
            testID="__appBarTarvelLogo__"
          />
        </View>
      );
    // Unlike the back arrow, this button is drawn without a handler too, and a tap then does
    // nothing.
    case 'close':
      return (
        <View style={styles.leading}>
          <SarvoIconButton
            {...icon}
            icon="close_outline"
            label={names.close}
            onPressed={() => onClose?.()}
            testID="__SarvoAppBarCloseButton__"
          />
        </View>
      );
    // With no way back there is no box either, so its 56 points of width are not kept free.
    case 'goBack':
      return (
        onGoBack && (
          <View style={styles.leading}>
            <SarvoIconButton
              {...icon}
              icon="arrow_back_outline"
              label={names.back}
              onPressed={onGoBack}
              testID="__SarvoAppBarBackButton__"
            />
          </View>
        )
      );
  }
}

const styles = StyleSheet.create({
  leading: { width: 56, alignItems: 'center' },
  logo: { width: 87, paddingLeft: spacing.m, paddingVertical: spacing.s },
});
