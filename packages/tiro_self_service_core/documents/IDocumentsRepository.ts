import type { PdfDocument } from 'kub_pdf';
import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import type { ContractualDocument } from './ContractualDocument.ts';

export const DocumentsFailure = union('DocumentsFailure', {
  unexpected: () => ({}),
  /** The document is still being made. */
  noContent: () => ({}),
  /** So are all of the contract's documents. */
  waitingForDocuments: () => ({}),
});
export type DocumentsFailure = CaseOf<typeof DocumentsFailure>;

/** The documents of one kind of product. */
export interface IDocumentsRepository {
  getContractualDocuments(
    contractNumber: string,
    loanCode?: string,
  ): Promise<Result<readonly ContractualDocument[], DocumentsFailure>>;
  downloadContractualDocument(
    contractNumber: string,
    document: ContractualDocument,
  ): Promise<Result<PdfDocument, DocumentsFailure>>;
  /** To the address that the lender knows of the customer. */
  sendEmailWithContract(
    contractNumber: string,
    document: ContractualDocument,
  ): Promise<Result<void, DocumentsFailure>>;
}
