/*
 * Shows a localized message about the internet connection, whatever the failure was, above a
 * reload button that calls onRetry. It keeps no state of its own, so hiding it once the retry
 * starts is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, SarvoText, spacing } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';

/** Tells that loading failed and offers to try again. */
export function RetryWidget({ onRetry }: { readonly onRetry: () => void }) {
  const l10n = useL10n(L10nSarvoUiComponents);
  return (
    <View style={styles.column}>
      <View style={styles.text}>
        <SarvoText.header5 textAlign="center" testID="__retryWidgetText__">
          {l10n.errorCheckInternetConnection}
        </SarvoText.header5>
      </View>
      <FooterButton text={l10n.reload} onPressed={onRetry} testID="__retryWidgetPrimaryButton__" />
    </View>
  );
}

/**
 * Grows into the height it is given so that message and button can stand in the middle.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'center' },
  text: { padding: spacing.m },
});
