/** The texts that the back-end has for one language. */
export interface LocalizationContent {
  readonly etag: string;
  /** "vi-VN" */
  readonly contentLanguage: string;
  /** By package, then by key. Keys keep the package's name: "sarvo_shared.error". */
  readonly translations: ReadonlyMap<string, Readonly<Record<string, string>>>;
}
