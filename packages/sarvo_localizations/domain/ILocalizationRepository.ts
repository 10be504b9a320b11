import type { Result } from 'neverthrow';
import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { LocaleInfo } from './LocaleInfo.ts';
import type { LocalizationContent } from './LocalizationContent.ts';
import type { LocalizationFailure } from './LocalizationFailure.ts';

export interface ILocalizationRepository {
  /** The latest choice and every later one. */
  readonly selectedLocale: Observable<LocaleInfo>;
  getLocalization(
    application: string,
    languageTag: string,
    version: string,
  ): Promise<Result<LocalizationContent, LocalizationFailure>>;
  loadSelectedLocale(): Promise<LocaleInfo | null>;
  /** One that the app chose by itself is only kept once the customer has chosen. */
  setLocale(locale: LocaleInfo, isSelectedByUser: boolean): Promise<void>;
}
export const ILocalizationRepository = token<ILocalizationRepository>('ILocalizationRepository');
