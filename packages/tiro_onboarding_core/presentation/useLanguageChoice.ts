/*
 * Gives both language screens the state of the localization bloc and the actions on it. choose
 * sends the locale to the bloc, and useBloc brings the new state back to the screen.
 */
import { useBloc } from 'sarvo_bloc';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { type LocaleInfo, LocalizationBlocToken, LocalizationEvent } from 'sarvo_localizations';
import { StartupMeasurementServiceToken, TiroTrackingServiceToken } from 'tiro_tracking';
import { OnboardingScreens } from '../domain/OnboardingScreens.ts';

/** The first screen of a new customer: a language applies as soon as it is chosen. */
export function useLanguageChoice() {
  const { di, navigator } = useSarvoCore();
  const localization = di.get(LocalizationBlocToken);
  const tracking = di.get(TiroTrackingServiceToken);
  const state = useBloc(localization);
  useOnOpened(() => di.get(StartupMeasurementServiceToken).stopMeasure('chooseLanguageScreen'));

  const track = (action: 'select' | 'submit', label: string) =>
    void tracking.trackEvent({
      action,
      category: 'onboarding_language_preference',
      label,
      customDimensions: ['cd_isprod'],
    });
  // The state is spread first, so a field of the same name would give way to these functions.
  return {
    ...state,
    track,
    choose: (locale: LocaleInfo) => localization.add(LocalizationEvent.setLocale(locale, true)),
    // Checks no selection itself; the views withhold it from the button until there is one.
    goOn: () => {
      track('submit', 'language_submitted');
      void navigator.pushTyped(OnboardingScreens.OnboardingCarouselScreen);
    },
  };
}
