/*
 * Puts together the page with a card for each language from its props and keeps no state. Names
 * come from the messages, and both the note and the footer button depend on what has been
 * selected.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import type { LocaleInfo } from 'sarvo_localizations';
import { SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { L10nTiroOnboarding } from '../l10n/L10nTiroOnboarding.ts';
import { AboutCompany } from './AboutCompany.tsx';
import { FirstStartPage } from './FirstStartPage.tsx';
import { LanguageTiles } from './LanguageTiles.tsx';

interface OnboardingLanguageSelectionViewProps {
  readonly locales: readonly LocaleInfo[];
  /**
   * Stays undefined until there is a real choice; defaultLocale never stands in for it outside the
   * tiles.
   */
  readonly selectedLocale: LocaleInfo | undefined;
  /** Shown as chosen while none is. */
  readonly defaultLocale: LocaleInfo;
  /** Hears of the language and its name. */
  readonly onSelected: (locale: LocaleInfo, name: string) => void;
  readonly onContinue: () => void;
}

export function OnboardingLanguageSelectionView({
  locales,
  selectedLocale,
  defaultLocale,
  onSelected,
  onContinue,
}: OnboardingLanguageSelectionViewProps) {
  const l10n = useL10n(L10nTiroOnboarding);
  const { textSecondary } = useColorTheme();
  // Keyed by language code, because LanguageTiles looks names up that way. A further language
  // needs an entry here to get a proper title.
  const names = {
    en: l10n.languageSelectionEn,
    vi: l10n.languageSelectionVi,
    id: l10n.languageSelectionId,
    hi: l10n.languageSelectionHi,
  };
  // With nothing selected and hi for IN as the default, the Hindi card looks checked, yet the
  // button has no action and the company note is absent. Both wait for selectedLocale, and the
  // note also needs its country to be IN.
  return (
    <FirstStartPage
      testID="__onboardingLanguageSelectionScreen__"
      note={selectedLocale?.countryCode === 'IN' && <AboutCompany />}
      buttonText={l10n.continueWord}
      onContinue={selectedLocale && onContinue}
    >
      <View style={styles.content}>
        <View style={styles.heading}>
          <SarvoText.header6 textAlign="center" role="heading" aria-level={1}>
            {l10n.onboardingPackageWelcome}
          </SarvoText.header6>
          <SarvoText.body2 textAlign="center" color={textSecondary}>
            {l10n.onboardingPackagePleaseChooseALanguageNew}
          </SarvoText.body2>
        </View>
        <LanguageTiles
          heading={l10n.onboardingPackagePleaseChooseALanguageNew}
          locales={locales}
          selectedLocale={selectedLocale ?? defaultLocale}
          names={names}
          onSelected={onSelected}
        />
      </View>
    </FirstStartPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.m, gap: spacing.l },
  heading: { paddingTop: 78, gap: spacing.xs },
});
