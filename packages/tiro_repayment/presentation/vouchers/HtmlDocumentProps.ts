/**
 * The native page leaves title unused; the web one names its iframe with it.
 */
export interface HtmlDocumentProps {
  readonly title: string;
  readonly html: string;
}
