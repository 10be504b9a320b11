/** Texts that the back-end delivered for one language, by package and message key. */
export interface Translations {
  /** "vi-VN" */
  readonly language: string;
  forPackage(packageName: string): Readonly<Record<string, string>>;
}
