/*
 * Puts the search_fail pose of Mascot above a centred line of text.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { Mascot } from './Mascot.tsx';

/** A search found nothing. */
export function SearchFailed({ text }: { readonly text?: string | undefined }) {
  const l10n = useL10n(L10nSarvoUiComponents);
  // Only a text left out falls back to the localized one; an empty string is kept and leaves the
  // line blank.
  return (
    <View style={styles.column}>
      <Mascot pose="search_fail" size={160} />
      <SarvoText.body1 textAlign="center" style={styles.text}>
        {text ?? l10n.searchFailedText}
      </SarvoText.body1>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  text: { paddingTop: 48, paddingHorizontal: spacing.l },
});
