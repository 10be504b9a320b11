/*
 * Shows a centred alert picture with two lines of text in place of the products. It takes no props
 * and has no button, so it can't start a new attempt itself.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { packageName } from '../cards/pictures.ts';

/** The products can't be had now. Home tries again by itself. */
export function ErrorCard() {
  const l10n = useL10n(L10nTiroSelfService);
  const { white, textSecondary } = useColorTheme();
  return (
    <View style={[styles.card, { backgroundColor: white }]}>
      <AssetSvgImage package={packageName} name="assets/icons/icon_alert.svg" width={72} height={72} />
      <SarvoText.subtitle2 textAlign="center">{l10n.yourLoanCannotBeLoaded}</SarvoText.subtitle2>
      <SarvoText.body2 color={textSecondary} textAlign="center">
        {l10n.weAreFacingTechnicalIssues}
      </SarvoText.body2>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacing.xs,
    marginVertical: 6,
    padding: spacing.m,
    borderRadius: radius.m,
  },
});
