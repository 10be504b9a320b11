/*
 * Draws a card that proposes the help centre, with a picture and a button. The card as a whole and
 * the button inside it share one handler, which reports the click and then opens help.
 */
import '../pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, PrimaryButton, radius, SarvoText, spacing, useColorTheme, WideTap } from 'sarvo_ui';
import { openHelp } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';

/** Many questions are answered there already. */
export function HelpCenterCard() {
  // Kept whole instead of taken apart, because openHelp asks for the core itself.
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  const { backgroundBlueLight } = useColorTheme();
  const { track } = useTracking(contentEvents);
  // Given to both the card and its button, so one tap must reach only one of them, or the click
  // would be counted and help opened twice.
  const open = () => {
    track('contactUsHelpCenterClick');
    openHelp(core);
  };
  return (
    <WideTap
      onTap={open}
      style={[styles.card, { backgroundColor: backgroundBlueLight }]}
      testID="__helpCenterCard__"
    >
      <AssetSvgImage package="tiro_content" name="assets/help_center.svg" width={88} height={88} />
      <View style={styles.texts}>
        <SarvoText.subtitle2 textAlign="center">{l10n.helpCenterProposal}</SarvoText.subtitle2>
        <PrimaryButton text={l10n.helpCenter} onPressed={open} testID="__helpCenterCardButton__" />
      </View>
    </WideTap>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: radius.m,
  },
  texts: { flex: 1, gap: spacing.m },
});
