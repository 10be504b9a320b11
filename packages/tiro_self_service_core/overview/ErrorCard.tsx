/*
 * Draws a white card with a picture, a title and a line of text in place of the products. The
 * title is the same for both kinds of failure; the text tells a missing connection, where the
 * customer can act, from a technical fault.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { drawnFrom, picture, radius, spacing, useColorTheme } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { Placeholder } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

/**
 * Made once when the module loads, not on each drawing.
 */
const drawn = drawnFrom({ alert: picture('contract', { badge: 'alert', hasGround: true }) });

/** The products can't be had now. Home tries again by itself. */
export function ErrorCard({ isOffline }: { readonly isOffline: boolean }) {
  const { checkYourInternet } = useL10n(L10nSarvoUi);
  const l10n = useL10n(L10nTiroSelfService);
  const { white } = useColorTheme();
  return (
    <View style={[styles.card, { backgroundColor: white }]}>
      <Placeholder
        image={drawn('alert', 72)}
        title={l10n.yourLoanCannotBeLoaded}
        text={isOffline ? checkYourInternet : l10n.weAreFacingTechnicalIssues}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 6, padding: spacing.m, borderRadius: radius.m },
});
