/** The texts that the back-end has for one language. */
export interface LocalizationContent {
  readonly etag: string;
  /** "vi-VN" */
  readonly contentLanguage: string;
  /** By key, with the package's name: "sarvo_shared.error". */
  readonly translations: Readonly<Record<string, string>>;
}
