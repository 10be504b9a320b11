import { type CaseOf, record, union } from 'sarvo_bloc';
import { LocaleInfo } from '../domain/LocaleInfo.ts';

export interface LocalizationState {
  readonly supportedLocales: readonly LocaleInfo[];
  /** Offered only to insiders. */
  readonly insiderLocales: readonly LocaleInfo[];
  readonly selectedLocale: LocaleInfo | undefined;
  readonly defaultLocale: LocaleInfo;
  /** The app's version, whose texts are asked for. */
  readonly updateVersion: string;
  readonly application: string;
  /** The last change of language found no texts, and left all as it was. */
  readonly hasChangeFailed: boolean;
  /** When texts from the back-end last arrived. */
  readonly translationsLoadedAt: number | undefined;
}

export const initialLocalizationState: LocalizationState = record('LocalizationState', {
  supportedLocales: [],
  insiderLocales: [],
  selectedLocale: undefined,
  defaultLocale: new LocaleInfo('en'),
  updateVersion: '1.0',
  application: '',
  hasChangeFailed: false,
  translationsLoadedAt: undefined,
});

export const LocalizationEvent = union('LocalizationEvent', {
  initLocale: (
    supportedLocales: readonly LocaleInfo[],
    application: string,
    insiderLocales: readonly LocaleInfo[],
  ) => ({ supportedLocales, application, insiderLocales }),
  setLocale: (locale: LocaleInfo, isSelectedByUser: boolean) => ({ locale, isSelectedByUser }),
  selectedLanguageObtained: (locale: LocaleInfo) => ({ locale }),
});
export type LocalizationEvent = CaseOf<typeof LocalizationEvent>;
