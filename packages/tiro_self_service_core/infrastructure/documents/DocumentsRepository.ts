import { PdfDocument } from 'kub_pdf';
import { err, ok, type Result } from 'neverthrow';
import { HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { ContractualDocumentListResponse } from 'selfcareapi/documents';
import type { ContractualDocument } from '../../domain/documents/ContractualDocument.ts';
import { DocumentsFailure, type IDocumentsRepository } from '../../domain/documents/IDocumentsRepository.ts';

interface DocumentReference {
  readonly contractNumber: string;
  readonly documentId: string;
  readonly documentRevision: number;
}

/** Where the back-end keeps a product's documents. */
export interface DocumentEndpoints {
  list(contractNumber: string, loanCode: string): Promise<ContractualDocumentListResponse>;
  download(document: DocumentReference): Promise<ArrayLike<number>>;
  mail(document: DocumentReference): Promise<unknown>;
}

export class DocumentsRepository implements IDocumentsRepository {
  readonly #endpoints: DocumentEndpoints;
  readonly #logger: Logger;

  constructor(endpoints: DocumentEndpoints, logger: Logger) {
    this.#endpoints = endpoints;
    this.#logger = logger;
  }

  getContractualDocuments(contractNumber: string, loanCode = '') {
    return this.#ask('getting contractual documents', async () => {
      const { documents = [] } = await this.#endpoints.list(contractNumber, loanCode);
      return ok(documents);
    });
  }

  downloadContractualDocument(contractNumber: string, document: ContractualDocument) {
    return this.#ask('downloading contractual document', async () => {
      const bytes = await this.#endpoints.download(referTo(contractNumber, document));
      if (bytes.length === 0) return err(DocumentsFailure.noContent());
      return ok(PdfDocument.fromBytes(bytes, document.fileName));
    });
  }

  sendEmailWithContract(contractNumber: string, document: ContractualDocument) {
    return this.#ask('sending e-mail with contractual document', async () => {
      await this.#endpoints.mail(referTo(contractNumber, document));
      return ok();
    });
  }

  async #ask<T>(
    task: string,
    call: () => Promise<Result<T, DocumentsFailure>>,
  ): Promise<Result<T, DocumentsFailure>> {
    try {
      return await call();
    } catch (error) {
      if (!(error instanceof HttpError)) this.#logger.wtf(`Unexpected error in ${task}`, error);
      return err(DocumentsFailure.unexpected());
    }
  }
}

const referTo = (
  contractNumber: string,
  { dmsId = '', revision = 0 }: ContractualDocument,
): DocumentReference => ({ contractNumber, documentId: dmsId, documentRevision: revision });
