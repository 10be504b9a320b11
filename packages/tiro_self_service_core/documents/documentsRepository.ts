/*
 * Builds the object through which blocs and screens list, download and mail a contract's
 * documents. Its methods share `ask`, which loads the product's calls, runs one request and turns
 * a failure into a `DocumentsFailure`. The locator and the calls are held by closure, so the
 * methods need no `this`.
 */
import { PdfDocument } from 'kub_pdf';
import { err, ok, type Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { having, Logger } from 'sarvo_shared_core';
import type { DocumentEndpoints, DocumentReference, OpenCalls } from '../products/ProductCalls.ts';
import type { ContractualDocument } from './ContractualDocument.ts';
import { DocumentsFailure } from './DocumentsFailure.ts';

/** The documents of a product's contracts. `calls` loads what the product asks the back-end by. */
export function documentsRepository(di: ServiceLocator, calls: OpenCalls<'documents'>) {
  // `calls(di)` is awaited inside the attempt, so that a failure to load the calls comes back as a
  // `Result` too.
  const ask = <T>(
    task: string,
    call: (endpoints: DocumentEndpoints) => Promise<T>,
  ): Promise<Result<T, DocumentsFailure>> =>
    attempt(async () => call((await calls(di)).documents), {
      unexpected: DocumentsFailure.unexpected(),
      logger: di.get(Logger),
      message: `Unexpected error in ${task}`,
    });
  return {
    getContractualDocuments: (contractNumber: string, loanCode = '') =>
      ask('getting contractual documents', async (endpoints) => {
        const reply = await endpoints.list({ contractNumber, loanCode });
        return having(reply, 'documents').documents;
      }),

    async downloadContractualDocument(contractNumber: string, document: ContractualDocument) {
      const content = await ask('downloading contractual document', (endpoints) =>
        endpoints.download(referTo(contractNumber, document)),
      );
      // An empty body is a successful reply, and becomes `noContent` only here. The bloc relies on
      // that case to ask again.
      return content.andThen((bytes) =>
        bytes.length > 0
          ? ok(PdfDocument.fromBytes(bytes, document.fileName))
          : err(DocumentsFailure.noContent()),
      );
    },

    /** To the address that the lender knows of the customer. */
    sendEmailWithContract: (contractNumber: string, document: ContractualDocument) =>
      ask('sending e-mail with contractual document', async (endpoints) => {
        await endpoints.mail(referTo(contractNumber, document));
      }),
  };
}
/**
 * Derived from the function, so a changed signature above reaches the bloc and the test stubs as
 * well.
 */
export type DocumentsRepository = ReturnType<typeof documentsRepository>;

/**
 * A missing id is sent as an empty string and a missing revision as 0.
 */
const referTo = (
  contractNumber: string,
  { dmsId = '', revision = 0 }: ContractualDocument,
): DocumentReference => ({ contractNumber, documentId: dmsId, documentRevision: revision });
