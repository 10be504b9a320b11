/** A key pair for one answer of the gateway. It is never kept, so that nobody can read the answer later. */
export interface AnswerKey {
  /** For whoever encrypts: in Base64, as certificates hold it. */
  readonly publicKey: string;
  /** Where the text was encrypted for somebody else, some systems throw, and others give nonsense. */
  decrypt(sealed: string): string;
}
