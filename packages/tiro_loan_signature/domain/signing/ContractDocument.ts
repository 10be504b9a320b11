import { type CaseOf, union } from 'sarvo_bloc';

/** A document that the customer reads before they sign. */
export interface ContractDocument {
  /** A `template` says the same to everybody, a `document` is made for this customer. */
  readonly documentType: 'template' | 'document';
  readonly id: string;
}

/** Why there is nothing to read. */
export const ContractDocumentFailure = union('ContractDocumentFailure', {
  /** The back-end still makes it. */
  notReady: () => ({}),
  alreadySigned: () => ({}),
  unexpected: () => ({}),
});
export type ContractDocumentFailure = CaseOf<typeof ContractDocumentFailure>;
