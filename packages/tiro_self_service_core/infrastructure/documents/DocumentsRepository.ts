/*
 * Lists, downloads and mails a contract's documents through whichever endpoints it is given, so
 * products with different back-ends can share it. Each call runs inside #attempt, which turns
 * exceptions into a DocumentsFailure; callers get a Result and needn't catch what the endpoints
 * throw. Documents are addressed by the reference that referTo builds from the domain's document.
 */
import { PdfDocument } from 'kub_pdf';
import { err, ok, type Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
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
  /**
   * The plain bytes of the file. Zero length is a valid reply and is treated as a missing
   * document.
   */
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

  /**
   * A reply without a list counts as an empty one, so having no documents is a success and not a
   * failure.
   */
  getContractualDocuments(contractNumber: string, loanCode = '') {
    return this.#attempt('getting contractual documents', async () => {
      const { documents = [] } = await this.#endpoints.list(contractNumber, loanCode);
      return documents;
    });
  }

  async downloadContractualDocument(contractNumber: string, document: ContractualDocument) {
    const content = await this.#attempt('downloading contractual document', () =>
      this.#endpoints.download(referTo(contractNumber, document)),
    );
    // A request can succeed and still bring nothing. Zero bytes become noContent, so that no empty
    // PDF is made; a failed request passes through andThen untouched.
    return content.andThen((bytes) =>
      bytes.length > 0
        ? ok(PdfDocument.fromBytes(bytes, document.fileName))
        : err(DocumentsFailure.noContent()),
    );
  }

  sendEmailWithContract(contractNumber: string, document: ContractualDocument) {
    // The braces drop the endpoint's reply, so a success carries no value.
    return this.#attempt('sending e-mail with contractual document', async () => {
      await this.#endpoints.mail(referTo(contractNumber, document));
    });
  }

  /**
   * The task completes the message for the logger, as in "Unexpected error in sending e-mail with
   * contractual document". The call is passed as a function so that it starts inside attempt,
   * which then also catches what it throws at once.
   */
  #attempt<T>(task: string, call: () => Promise<T>): Promise<Result<T, DocumentsFailure>> {
    return attempt(call, {
      unexpected: DocumentsFailure.unexpected(),
      logger: this.#logger,
      message: `Unexpected error in ${task}`,
    });
  }
}

/**
 * A document without an id or a revision still gives a full reference, with '' and 0, and the
 * request is sent all the same.
 */
const referTo = (
  contractNumber: string,
  { dmsId = '', revision = 0 }: ContractualDocument,
): DocumentReference => ({ contractNumber, documentId: dmsId, documentRevision: revision });
