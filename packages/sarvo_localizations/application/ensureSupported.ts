import type { LocaleInfo } from '../domain/LocaleInfo.ts';

const isSame = (a: string | null, b: string | null) => a?.toLowerCase() === b?.toLowerCase();

const hasLanguage = (wanted: LocaleInfo) => (locale: LocaleInfo) =>
  isSame(locale.languageCode, wanted.languageCode);

const isExactly = (wanted: LocaleInfo) => (locale: LocaleInfo) =>
  hasLanguage(wanted)(locale) && isSame(locale.countryCode, wanted.countryCode);

/** The locale of this build that comes closest to the wanted one; those for insiders come second. */
export function ensureSupported(
  wanted: LocaleInfo,
  supported: readonly LocaleInfo[],
  insider: readonly LocaleInfo[],
): LocaleInfo | undefined {
  const offered = [...supported, ...insider];
  return offered.find(isExactly(wanted)) ?? offered.find(hasLanguage(wanted)) ?? offered[0];
}
