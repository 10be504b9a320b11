/**
 * Names the stored record by `recipient`; the other fields go to the back-end.
 */
export interface TypedCode {
  readonly code: string;
  readonly recipient: string;
  readonly secret: string | undefined;
  readonly sessionId: string;
}
