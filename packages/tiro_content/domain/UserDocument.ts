/** One of the customer's own documents. It lies at `path` or, without one, is the text with the key `textKey`. */
export interface UserDocument {
  readonly title: string;
  readonly path: string;
  readonly textKey: string;
  readonly type?: 'pdf' | 'md' | undefined;
}
