import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, SecondaryButton, SectionDivider, spacing, useColorTheme } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';

/** Ends the pages of the help centre: whom to ask when no answer helped. */
export function ContactUsInfo({ onTap }: { readonly onTap: () => void }) {
  const l10n = useL10n(L10nTiroContent);
  const { textSecondary } = useColorTheme();
  const navigator = useNavigator();
  const open = () => {
    onTap();
    void navigator.pushTyped(Screens.ContactUsScreen);
  };
  return (
    <>
      <SectionDivider />
      <View style={styles.block}>
        <SarvoText.subtitle1 role="heading" aria-level={2} textAlign="center">
          {l10n.helpCenterContactTitle}
        </SarvoText.subtitle1>
        <SarvoText.body2 textAlign="center" color={textSecondary}>
          {l10n.helpCenterContactSubtitle}
        </SarvoText.body2>
        <View style={styles.button}>
          <SecondaryButton text={l10n.menuContactUs} onPressed={open} testID="__helpCenterContactUsBtn__" />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { padding: spacing.m, gap: spacing.xs },
  button: { paddingTop: spacing.s },
});
