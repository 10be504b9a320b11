/*
 * Maps the shared names of a product's calls to the credit-card endpoints. The API client is taken
 * from the locator once, and the functions returned all use it; they hand back what the client
 * gives and handle no errors themselves.
 */
import type { ServiceLocator } from 'sarvo_core';
import { CreditCardApi } from 'selfcareapi/creditCard';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

export function creditCardCalls(locator: ServiceLocator) {
  const api = locator.get(CreditCardApi);
  // The parameters get their types from `satisfies SomeCalls`, while the result still shows
  // exactly which calls there are.
  return {
    overview: (accountNumber) =>
      api.v2CreditCardAccountNumberCardOverviewDetailGet({ accountNumber }, RetrofitRequestOptions.refresh()),
    documents: {
      list: (contract) => api.v2CreditCardContractNumberContractualDocumentsGet(contract),
      download: (document) =>
        api.v2CreditCardContractNumberContractualDocumentsDocumentIdDocumentRevisionGet(document),
      // Takes the contract number out of the body, as the endpoint wants it separately.
      mail: ({ contractNumber, ...body }) =>
        api.v2CreditCardContractNumberContractualDocumentsMailtoPost({ contractNumber, body }),
    },
    statements: {
      list: (account) => api.v2CreditCardAccountNumberStatementListGet(account),
      download: (statement) => api.v2CreditCardAccountNumberStatementDownloadGet(statement),
    },
    bills: {
      list: (account) => api.v2CreditCardAccountNumberBillsAndStatementsGet(account),
      detail: (bill) => api.v2CreditCardAccountNumberBillsAndStatementsBillDetailGet(bill),
      download: (bill) => api.v2CreditCardAccountNumberBillsAndStatementsDownloadGet(bill),
    },
  } satisfies SomeCalls;
}
