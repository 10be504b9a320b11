import { type CaseOf, union } from 'sarvo_bloc';

export const DocumentsFailure = union('DocumentsFailure', {
  unexpected: () => ({}),
  /** The document is still being made. */
  noContent: () => ({}),
  /** So are all of the contract's documents. */
  waitingForDocuments: () => ({}),
});
export type DocumentsFailure = CaseOf<typeof DocumentsFailure>;
