/*
 * Connects the view with round language buttons to the app. Locales and actions come from
 * useLanguageChoice, and the configuration decides whether the terms are shown. A chosen language
 * is tracked and then applied; a pressed document link is tracked and then opened.
 */
import { useSarvoCore } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { ChooseLanguagePrivacyPolicyConfig } from '../domain/ChooseLanguagePrivacyPolicyConfig.ts';
import { lookOf } from './languageButtons.ts';
import { OnboardingChooseLanguageView } from './OnboardingChooseLanguageView.tsx';
import type { LegalDocument } from './PolicyPrivacyAndTermText.tsx';
import { useLanguageChoice } from './useLanguageChoice.ts';

/**
 * Only analytics sees these labels; the document screen gets the LegalDocument value itself. A new
 * kind of document needs an entry here.
 */
const documentLabels = { privacyPolicy: 'privacy_policy', termsOfUse: 'terms_of_use' } as const;

export function OnboardingChooseLanguageScreen() {
  const { di, navigator } = useSarvoCore();
  const { supportedLocales, selectedLocale, track, choose, goOn } = useLanguageChoice();

  const openDocument = (type: LegalDocument) => {
    const label = documentLabels[type];
    di.get(TiroTrackingServiceToken).trackClickEvent({ category: 'onboarding_link', label });
    void navigator.pushTyped(Screens.FixedDocumentScreen, { arguments: { type, showCloseButton: false } });
  };
  return (
    <OnboardingChooseLanguageView
      locales={supportedLocales}
      selectedLocale={selectedLocale}
      showsTerms={di.get(ChooseLanguagePrivacyPolicyConfig).showPrivacyPolicyAndTerms}
      onSelected={(locale) => {
        // The label is a fixed word such as hindi, so it stays the same in whatever language the
        // screen is shown.
        track('select', lookOf(locale.languageCode).label);
        choose(locale);
      }}
      onDocumentOpened={openDocument}
      onContinue={goOn}
    />
  );
}
