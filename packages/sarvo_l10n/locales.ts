export const locales = ['vi_VN', 'en_VN', 'id_ID', 'en_ID', 'hi_IN', 'en_IN', 'en_PH'] as const;
export type LocaleName = (typeof locales)[number];

/** Old names of languages that platforms still hand out. */
const currentLanguages: Record<string, string> = { in: 'id', iw: 'he', ji: 'yi', tl: 'fil' };

/** "vi-vn", "vi_VN" and "in_ID" give one of the seven names; a language alone or another country gives none. */
export function findLocale(name: string): LocaleName | undefined {
  const [language = '', country = '', ...rest] = name.replaceAll('-', '_').split('_');
  const current = currentLanguages[language.toLowerCase()] ?? language.toLowerCase();
  const canonical = [current, country.toUpperCase(), ...rest].join('_');
  return locales.find((locale) => locale === canonical);
}

export function languageTag(locale: LocaleName): string {
  return locale.replace('_', '-');
}
