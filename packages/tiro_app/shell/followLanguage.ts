/*
 * Hands the market's locales to the localization bloc, then watches its transitions for a failed
 * change of language.
 */
import type { SarvoCore } from 'sarvo_core';
import { LocaleInfo, LocalizationBlocToken, LocalizationEvent } from 'sarvo_localizations';
import { showToast } from 'sarvo_ui/frame';
import { MarketSettings } from 'tiro_config';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';

/** Starts in the customer's language, and tells when another one can't be had. */
export function followLanguage({ di }: SarvoCore): void {
  const localization = di.get(LocalizationBlocToken);
  const locales = di.get(MarketSettings).supportedLocales.map((name) => {
    // 'de_AT' gives 'de' and 'AT'; a plain 'de' leaves the country undefined.
    const [language = '', country] = name.split('_');
    return new LocaleInfo(language, country);
  });
  localization.add(LocalizationEvent.initLocale(locales, 'tiro', []));
  localization.transitions.subscribe(({ previous, next }) => {
    // Only the step into failure counts, so later states that still carry the flag show no second
    // toast.
    if (next.hasChangeFailed && !previous.hasChangeFailed)
      showToast(L10nTiroApp.languageChangeFailed, { isFailure: true });
  });
}
