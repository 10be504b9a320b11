import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { SalesApi } from 'selfcareapi/sales';
import { ContractualDocumentBloc } from '../../application/documents/ContractualDocumentBloc.ts';
import {
  type DocumentEndpoints,
  DocumentsRepository,
} from '../../infrastructure/documents/DocumentsRepository.ts';

/** The documents of an instalment loan, for one screen. */
export function openLoanDocuments(locator: ServiceLocator, contractNumber: string): ContractualDocumentBloc {
  return new ContractualDocumentBloc({
    documents: new DocumentsRepository(endpointsOfLoans(locator.get(SalesApi)), locator.get(Logger)),
    users: locator.get(ICurrentUserRepository),
    contractNumber,
  });
}

const endpointsOfLoans = (api: SalesApi): DocumentEndpoints => ({
  list: (contractNumber, loanCode) =>
    api.v2LoansContractNumberContractualDocumentsGet({ contractNumber, loanCode }),
  download: (document) =>
    api.v2LoansContractNumberContractualDocumentsDocumentIdDocumentRevisionGet(document),
  mail: ({ contractNumber, documentId, documentRevision }) =>
    api.v2LoansContractNumberContractualDocumentsMailtoPost({
      contractNumber,
      body: { documentId, documentRevision },
    }),
});
