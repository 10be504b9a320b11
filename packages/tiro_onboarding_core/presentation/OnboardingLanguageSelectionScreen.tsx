/*
 * Feeds the tile view from useLanguageChoice, joining the supported and the insider locales into
 * one list. A choice is tracked before it is applied, with a click event of its own whose label is
 * the name shown on the card.
 */
import { useDependency } from 'sarvo_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { OnboardingLanguageSelectionView } from './OnboardingLanguageSelectionView.tsx';
import { useLanguageChoice } from './useLanguageChoice.ts';

export function OnboardingLanguageSelectionScreen() {
  const tracking = useDependency(TiroTrackingServiceToken);
  const { supportedLocales, insiderLocales, selectedLocale, defaultLocale, choose, goOn } =
    useLanguageChoice();
  return (
    <OnboardingLanguageSelectionView
      locales={[...supportedLocales, ...insiderLocales]}
      selectedLocale={selectedLocale}
      defaultLocale={defaultLocale}
      onSelected={(locale, label) => {
        tracking.trackClickEvent({ category: 'user_action_language', label });
        choose(locale);
      }}
      onContinue={goOn}
    />
  );
}
