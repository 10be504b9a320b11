/*
 * Draws the centred welcome title and, beneath it, the line that asks for a phone number, both
 * from the package's translations. Screen readers meet the title as a level-one heading.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing } from 'sarvo_ui';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

export function WelcomeHeading() {
  const l10n = useL10n(L10nTiroAuth);
  return (
    <View style={styles.heading}>
      <SarvoText.header4 textAlign="center" role="heading" aria-level={1}>
        {l10n.authWelcome}
      </SarvoText.header4>
      <SarvoText.body2 textAlign="center">{l10n.enterPhoneToLogin}</SarvoText.body2>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
});
