export interface HtmlElement {
  /** In lower case. */
  readonly tag: string;
  readonly classes: readonly string[];
  readonly children: readonly HtmlNode[];
}

export type HtmlNode = string | HtmlElement;
