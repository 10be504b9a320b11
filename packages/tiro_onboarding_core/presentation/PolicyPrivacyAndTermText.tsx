/*
 * Builds one centred sentence from four messages, two of them links. A pressed link only reports
 * its document; opening it is up to the caller.
 */
import { useL10n } from 'sarvo_l10n';
import { SarvoText, SarvoTextSpan, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroOnboarding } from '../l10n/L10nTiroOnboarding.ts';

export type LegalDocument = 'privacyPolicy' | 'termsOfUse';

interface PolicyPrivacyAndTermTextProps {
  readonly onOpened: (document: LegalDocument) => void;
}

/** What whoever goes on agrees to, with links to both documents. */
export function PolicyPrivacyAndTermText({ onOpened }: PolicyPrivacyAndTermTextProps) {
  const l10n = useL10n(L10nTiroOnboarding);
  const { textInfo, textSecondary } = useColorTheme();
  // Texts are trimmed and the spaces set by hand, so blanks at the ends of a translation neither
  // widen a gap nor become part of a link.
  const link = (text: string, document: LegalDocument) => (
    <SarvoTextSpan.caption2 color={textInfo} onPress={() => onOpened(document)}>
      {text.trim()}
    </SarvoTextSpan.caption2>
  );
  // The explicit spaces are needed at line ends, where JSX drops the line break.
  return (
    <SarvoText.caption2 color={textSecondary} textAlign="center" style={{ paddingHorizontal: spacing.l }}>
      {l10n.onboardingPackageByTappingOnButton.trim()}{' '}
      {link(l10n.onboardingPackagePrivacyPolicy, 'privacyPolicy')} {l10n.onboardingPackageAnd.trim()}{' '}
      {link(l10n.onboardingPackageTermsOfUse, 'termsOfUse')}
    </SarvoText.caption2>
  );
}
