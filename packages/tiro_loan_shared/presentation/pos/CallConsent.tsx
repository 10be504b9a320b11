/*
 * Shows a sentence of consent with a link in the middle. The sentence comes in three localized
 * parts, so that only the second one is coloured and can be pressed.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, SarvoTextSpan, spacing, useColorTheme } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/** What the customer agrees to by asking for a call. */
export function CallConsent() {
  const l10n = useL10n(L10nTiroLoanShared);
  const { info } = useColorTheme();
  const navigator = useNavigator();
  // Pushed on top and not as a replacement, so the screen with the request is still there after
  // reading.
  const openTerms = () =>
    void navigator.pushTyped(Screens.FixedDocumentScreen, {
      arguments: { type: 'directDebitTnC', showCloseButton: false },
    });
  return (
    <SarvoText.body2 textAlign="center" style={{ paddingHorizontal: spacing.m, paddingTop: spacing.s }}>
      {l10n.agreeTermsPolicies}
      <SarvoTextSpan.body2 color={info} onPress={openTerms}>
        {l10n.agreeTermsPoliciesPartTwo}
      </SarvoTextSpan.body2>
      {l10n.agreeTermsPoliciesPartThree}
    </SarvoText.body2>
  );
}
