/*
 * Lists, downloads and mails a contract's documents through a product's endpoints, and answers
 * with a `Result`. Each method passes its request to `#attempt`, which opens the endpoints, makes
 * the call and supplies the failure and the log message. A download is checked once more
 * afterwards, because an empty reply has a meaning of its own.
 */
import { PdfDocument } from 'kub_pdf';
import { err, ok, type Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { DocumentEndpoints, DocumentReference } from '../products/ProductCalls.ts';
import type { ContractualDocument } from './ContractualDocument.ts';
import { DocumentsFailure } from './DocumentsFailure.ts';

type Open = () => Promise<{ readonly documents: DocumentEndpoints }>;

/** `open` loads the product's calls. */
export class DocumentsRepository {
  readonly #open: Open;
  readonly #logger: Logger;

  constructor(open: Open, logger: Logger) {
    this.#open = open;
    this.#logger = logger;
  }

  getContractualDocuments(contractNumber: string, loanCode = '') {
    return this.#attempt('getting contractual documents', async (endpoints) => {
      // A reply without `documents` counts as an empty list, not as a failure.
      const { documents = [] } = await endpoints.list({ contractNumber, loanCode });
      return documents;
    });
  }

  async downloadContractualDocument(contractNumber: string, document: ContractualDocument) {
    const content = await this.#attempt('downloading contractual document', (endpoints) =>
      endpoints.download(referTo(contractNumber, document)),
    );
    // Zero bytes arrive as a successful call, so they are turned into `noContent` here; a failed
    // call passes through unchanged.
    return content.andThen((bytes) =>
      bytes.length > 0
        ? ok(PdfDocument.fromBytes(bytes, document.fileName))
        : err(DocumentsFailure.noContent()),
    );
  }

  /** To the address that the lender knows of the customer. */
  sendEmailWithContract(contractNumber: string, document: ContractualDocument) {
    return this.#attempt('sending e-mail with contractual document', async (endpoints) => {
      await endpoints.mail(referTo(contractNumber, document));
    });
  }

  #attempt<T>(
    task: string,
    call: (endpoints: DocumentEndpoints) => Promise<T>,
  ): Promise<Result<T, DocumentsFailure>> {
    // The endpoints are opened inside the attempt, so that a failure to load them is handled like
    // a failed request.
    return attempt(async () => call((await this.#open()).documents), {
      unexpected: DocumentsFailure.unexpected(),
      logger: this.#logger,
      message: `Unexpected error in ${task}`,
    });
  }
}

const referTo = (
  contractNumber: string,
  { dmsId = '', revision = 0 }: ContractualDocument,
): DocumentReference => ({ contractNumber, documentId: dmsId, documentRevision: revision });
