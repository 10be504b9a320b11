/*
 * Shows a small picture beside a line of secondary text about the company. The bare import of
 * pictures.ts has to stay, as it registers the SVG that is asked for here by name.
 */
import './pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroOnboarding } from '../l10n/L10nTiroOnboarding.ts';

/** What the lender's licence is, where the law wants it told. */
export function AboutCompany() {
  const l10n = useL10n(L10nTiroOnboarding);
  const { textSecondary } = useColorTheme();
  return (
    <View style={styles.row}>
      <AssetSvgImage package="tiro_onboarding_core" name="assets/svg/dalvor.svg" width={32} />
      <SarvoText.caption2 color={textSecondary} style={styles.text}>
        {l10n.onboardingPackageAboutTarvel}
      </SarvoText.caption2>
    </View>
  );
}

/**
 * flex gives the text the width left beside the picture, so a long one wraps within the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    marginHorizontal: spacing.m,
    marginBottom: spacing.l,
    paddingLeft: spacing.xs,
  },
  text: { flex: 1 },
});
