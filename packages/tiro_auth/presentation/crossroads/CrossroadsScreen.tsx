/*
 * Offers three ways on from the start: creating an account, signing in, or going on as a guest.
 * Each button hands over to the navigator or to a shared navigation function, and the screen
 * itself keeps no state. Creating an account pushes a screen on top of this one, whereas signing
 * in goes through toAuthLandingReplace. The import without names is there for what it does when
 * loaded, so it must stay although nothing below refers to it.
 */
import '../widgets/pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  AssetSvgImage,
  PrimaryButton,
  SarvoText,
  SecondaryButton,
  spacing,
  TertiaryButton,
  useColorTheme,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { AuthScreens } from '../../domain/screens.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onAuthComplete, onContinueAsGuest } from '../../navigation/journeyEnds.ts';
import { toAuthLandingReplace } from '../../navigation/signIn.ts';
import { MascotWaveBig } from '../widgets/Mascot.tsx';

/** Lets a new visitor choose between an account, a sign-in and a look around. */
export function CrossroadsScreen() {
  const l10n = useL10n(L10nTiroAuth);
  const { textSecondary } = useColorTheme();
  const core = useSarvoCore();
  // The whole core is kept beside the navigator because the shared navigation functions take it as
  // their argument.
  const { navigator } = core;
  // One tap starts both steps, the guest's choice before the end of the journey. Neither promise
  // is awaited, so the second call begins without waiting for asynchronous work of the first; keep
  // that in mind before making one depend on the other.
  const lookAround = () => {
    void onContinueAsGuest(core);
    void onAuthComplete(core);
  };
  return (
    <SarvoScaffold
      testID="__crossroadsVnScaffold__"
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              <MascotWaveBig />
              <View style={styles.title} accessible role="heading" aria-level={1}>
                <SarvoText.header5 textAlign="center">{l10n.crossroadsHeadingTitle}</SarvoText.header5>
                <AssetSvgImage
                  package="tiro_auth"
                  name="assets/svg/tarvel_one_line.svg"
                  height={40}
                  label="Tarvel"
                />
              </View>
              <SarvoText.body2 color={textSecondary} textAlign="center">
                {l10n.crossroadsHeadingSubtitle}
              </SarvoText.body2>
            </View>
          }
          footer={
            <VerticalButtonsLayout
              primaryButton={
                <PrimaryButton
                  text={l10n.authCreateAccountButton}
                  onPressed={() => void navigator.pushTyped(AuthScreens.PhoneIdentificationScreen)}
                  testID="__createAccountButton__"
                />
              }
              secondaryButton={
                <SecondaryButton
                  text={l10n.login}
                  onPressed={() => toAuthLandingReplace(core)}
                  testID="__loginButton__"
                />
              }
              tertiaryButton={
                <TertiaryButton
                  text={l10n.continueAsGuestButtonText}
                  onPressed={lookAround}
                  testID="__continueAsGuestButton__"
                />
              }
            />
          }
        />
      }
    />
  );
}

/**
 * The title's group has a smaller gap than the content around it, which keeps the heading and the
 * picture together as one heading.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 96, paddingHorizontal: spacing.m, gap: spacing.m },
  title: { alignItems: 'center', gap: spacing.s },
});
