/*
 * Maps the calls that products share onto the Vastro endpoints. Mostly it renames: shared code
 * speaks of a contractNumber where this API wants an accountNumber.
 */
import type { ServiceLocator } from 'sarvo_core';
import { VastroApi } from 'selfcareapi/vastro';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

export function vastroCalls(locator: ServiceLocator) {
  const api = locator.get(VastroApi);
  return {
    // Asks with the refresh options, which the same request in vastroRepository leaves out.
    overview: (accountNumber) =>
      api.v2VastroAccountNumberCardOverviewDetailGet({ accountNumber }, RetrofitRequestOptions.refresh()),
    documents: {
      list: ({ contractNumber, loanCode }) =>
        api.v2VastroAccountNumberContractualDocumentsGet({ accountNumber: contractNumber, loanCode }),
      // Whatever is left besides the contract number goes to the endpoint under its own names.
      download: ({ contractNumber, ...document }) =>
        api.v2VastroAccountNumberContractualDocumentsDocumentIdDocumentRevisionGet({
          accountNumber: contractNumber,
          ...document,
        }),
      // Here the remaining fields travel together as the body, not beside the account number.
      mail: ({ contractNumber, ...body }) =>
        api.v2VastroAccountNumberContractualDocumentsMailtoPost({ accountNumber: contractNumber, body }),
    },
    bills: {
      list: (account) => api.v2VastroAccountNumberBillsAndStatementsGet(account),
      detail: (bill) => api.v2VastroAccountNumberBillsAndStatementsBillDetailGet(bill),
      download: (bill) => api.v2VastroAccountNumberBillsAndStatementsDownloadGet(bill),
    },
  } satisfies SomeCalls;
}
