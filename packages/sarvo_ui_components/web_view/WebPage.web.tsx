import { KubPlatform } from 'kub_platform';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, spacing } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import type { WebPageProps } from './WebPageProps.ts';

/** A page inside a page would be refused by most hosts; the browser has tabs. */
export function WebPage({ uri }: WebPageProps) {
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <View style={styles.body}>
      <PrimaryButton text={l10n.webViewMenuOpenInBrowser} onPressed={() => void KubPlatform.launchUrl(uri)} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, justifyContent: 'center', padding: spacing.l } });
