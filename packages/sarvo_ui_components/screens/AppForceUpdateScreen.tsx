/*
 * Shows a picture, a title and a description above one button that leads to a newer app. The store
 * ids arrive as the screen's arguments and go on untouched to `openStorePage`, which picks the one
 * for the platform or, in its web variant, reloads the page. The screen passes no app bar and
 * offers no other action. The import below binds no name: it is there for its side effects alone.
 */
import '../assets/pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, FooterButton, SarvoText, spacing } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { SarvoScaffold } from '../scaffold/SarvoScaffold.tsx';
import { StickyFooterShadow } from '../scaffold/StickyFooterShadow.tsx';
import type { AppForceUpdateScreenArguments } from './AppForceUpdateScreenArguments.ts';
import { openStorePage } from './openStorePage';

interface AppForceUpdateScreenProps {
  /**
   * Read through `props` and not destructured, because a module's strict code can't have a
   * variable called `arguments`.
   */
  readonly arguments: AppForceUpdateScreenArguments;
}

/** Sends the customer to the store: this version is too old for the back-end. */
export function AppForceUpdateScreen(props: AppForceUpdateScreenProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <SarvoScaffold
      testID="__app_force_update_screen__"
      body={
        <StickyFooterShadow
          content={
            <View style={styles.content}>
              <AssetSvgImage
                package="sarvo_ui_components"
                name="assets/upgrade/tiro.svg"
                width={200}
                height={200}
              />
              <SarvoText.header4
                role="heading"
                aria-level={1}
                textAlign="center"
                style={styles.title}
                testID="__title__"
              >
                {l10n.appForceUpdateTitle}
              </SarvoText.header4>
              <SarvoText.body3 textAlign="center" testID="__description__">
                {l10n.appForceUpdateDescription}
              </SarvoText.body3>
            </View>
          }
          footer={
            <View style={styles.footer}>
              <FooterButton
                text={l10n.appUpdateNow}
                onPressed={() => openStorePage(props.arguments)}
                testID="__redirect_button__"
              />
            </View>
          }
        />
      }
    />
  );
}

/**
 * `flexGrow` without a set height lets the content fill a high window, where it is centred, and
 * still grow beyond a low one.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.l },
  footer: { paddingHorizontal: spacing.l, paddingBottom: spacing.l },
  title: { paddingVertical: spacing.s },
});
