/** A language, with the country whose form of it is meant. */
export class LocaleInfo {
  readonly languageCode: string | null;
  readonly countryCode: string | null;

  constructor(languageCode: string | null, countryCode: string | null = null) {
    this.languageCode = languageCode;
    this.countryCode = countryCode;
  }

  /** "vi-VN", or "en" without a country. */
  toLanguageTag(): string {
    return [this.languageCode, this.countryCode].filter(Boolean).join('-');
  }

  toString(): string {
    return `LocaleInfo(${this.toLanguageTag()})`;
  }
}
