import { type LocaleName, Messages } from 'sarvo_l10n';

/** The languages that forms speak, by the beginning of the app's locales. */
const languages = {
  en: { localeType: 'english', languageCode: 'en' },
  vi: { localeType: 'vietnamese', languageCode: 'vn' },
  hi: { localeType: 'hindi', languageCode: 'hi' },
  id: { localeType: 'indonesian', languageCode: 'id' },
} as const;

/** The app's language as forms and messages about them name it. */
export const formLanguage = () => languages[Messages.locale.slice(0, 2) as Language];

type Language = LocaleName extends `${infer L}_${string}` ? L : never;
