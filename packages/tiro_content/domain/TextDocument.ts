/** A text that the lender publishes: a question with its answer, a group of them, terms. */
export interface TextDocument {
  readonly id: string;
  readonly title: string;
  readonly subCategoryId: string;
  /** Markdown. */
  readonly text: string;
  readonly version?: number | undefined;
}
