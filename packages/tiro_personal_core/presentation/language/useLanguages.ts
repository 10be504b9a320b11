/*
 * Joins the localization bloc and click tracking for the language screens. Components that use it
 * follow the bloc's state: choose adds an event to the bloc, and the new locale comes back through
 * that state. Until a locale is selected, current falls back to the default while selectedLocale
 * stays empty.
 */
import { useBloc } from 'sarvo_bloc';
import { useSarvoCore } from 'sarvo_core';
import { type LocaleInfo, LocalizationBlocToken, LocalizationEvent } from 'sarvo_localizations';
import { TiroTrackingServiceToken } from 'tiro_tracking';

/** The app's languages and the one it speaks now. */
export function useLanguages() {
  const { di } = useSarvoCore();
  const localization = di.get(LocalizationBlocToken);
  const tracking = di.get(TiroTrackingServiceToken);
  const { supportedLocales, insiderLocales, selectedLocale, defaultLocale } = useBloc(localization);
  return {
    locales: [...supportedLocales, ...insiderLocales],
    selectedLocale,
    current: selectedLocale ?? defaultLocale,
    choose: (locale: LocaleInfo) => localization.add(LocalizationEvent.setLocale(locale, true)),
    track: (label: string, category = 'user_action_language') =>
      tracking.trackClickEvent({ category, label }),
  };
}
