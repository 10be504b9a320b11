export interface HtmlElement {
  /** In lower case. */
  readonly tag: string;
  readonly classes: readonly string[];
  /** The number of a list's first item. */
  readonly start: number;
  readonly children: readonly HtmlNode[];
}

export type HtmlNode = string | HtmlElement;
