/*
 * Puts together the page with the round language buttons from its props and keeps no state. A
 * press goes up through onSelected, and the choice shows once the parent passes a new
 * selectedLocale.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import type { LocaleInfo } from 'sarvo_localizations';
import { SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroOnboarding } from '../l10n/L10nTiroOnboarding.ts';
import { FirstStartPage } from './FirstStartPage.tsx';
import { type LegalDocument, PolicyPrivacyAndTermText } from './PolicyPrivacyAndTermText.tsx';
import { VelmoraChooseLanguage } from './VelmoraChooseLanguage.tsx';

interface OnboardingChooseLanguageViewProps {
  readonly locales: readonly LocaleInfo[];
  /**
   * While undefined, no button is checked and the page cannot be left through its footer.
   */
  readonly selectedLocale: LocaleInfo | undefined;
  /**
   * Decides only whether the note is there; the footer button works the same without it.
   */
  readonly showsTerms: boolean;
  readonly onSelected: (locale: LocaleInfo) => void;
  readonly onDocumentOpened: (document: LegalDocument) => void;
  readonly onContinue: () => void;
}

export function OnboardingChooseLanguageView({
  locales,
  selectedLocale,
  showsTerms,
  onSelected,
  onDocumentOpened,
  onContinue,
}: OnboardingChooseLanguageViewProps) {
  const l10n = useL10n(L10nTiroOnboarding);
  const { textSecondary } = useColorTheme();
  // selectedLocale && onContinue gives undefined without a choice and the callback with one, which
  // is what FirstStartPage takes. With showsTerms false the note is false, which React renders as
  // nothing. The heading text is passed on as well, to name the radio group.
  return (
    <FirstStartPage
      testID="__onboardingChooseLanguageScreen__"
      note={showsTerms && <PolicyPrivacyAndTermText onOpened={onDocumentOpened} />}
      buttonText={l10n.onboardingPackageOkay.toUpperCase()}
      onContinue={selectedLocale && onContinue}
    >
      <View style={styles.heading}>
        <SarvoText.header5 textAlign="center" role="heading" aria-level={1}>
          {l10n.onboardingPackageChooseALanguage}
        </SarvoText.header5>
        <SarvoText.body3 textAlign="center" color={textSecondary}>
          {l10n.onboardingPackagePleaseChooseALanguage}
        </SarvoText.body3>
      </View>
      <VelmoraChooseLanguage
        heading={l10n.onboardingPackageChooseALanguage}
        locales={locales}
        selectedLocale={selectedLocale}
        onSelected={onSelected}
      />
    </FirstStartPage>
  );
}

const styles = StyleSheet.create({ heading: { paddingTop: 87, paddingHorizontal: spacing.m } });
