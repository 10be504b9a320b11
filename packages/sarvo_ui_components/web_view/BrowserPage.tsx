/*
 * Shows a centred button that passes the address to `KubPlatform.launchUrl`. Rendering launches
 * nothing; that takes a tap.
 */
import { KubPlatform } from 'kub_platform';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, pageWidth, spacing } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

/** Leads to a page that opens outside of the app. */
export function BrowserPage({ uri }: { readonly uri: string }) {
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <View style={styles.body}>
      <PrimaryButton text={l10n.webViewMenuOpenInBrowser} onPressed={() => void KubPlatform.launchUrl(uri)} />
    </View>
  );
}

/**
 * Full width with a `maxWidth` fills a narrow screen; on a wider one, `alignSelf` centres the
 * column.
 */
const styles = StyleSheet.create({
  body: {
    flex: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: pageWidth,
    padding: spacing.l,
  },
});
