/*
 * Maps the calls that products have in common onto the EMI endpoints of SalesApi. The replies are
 * passed on as they come, whereas emiRepository converts its own.
 */
import type { ServiceLocator } from 'sarvo_core';
import { SalesApi } from 'selfcareapi/sales';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

export function emiCalls(locator: ServiceLocator) {
  const api = locator.get(SalesApi);
  return {
    // Asks with refresh options, which getAccount in emiRepository leaves out for the same
    // endpoint.
    overview: (accountNumber) =>
      api.getEmiCardOverviewDetail({ accountNumber }, RetrofitRequestOptions.refresh()),
    documents: {
      list: (contract) => api.v2EmiContractNumberContractualDocumentsGet(contract),
      download: (document) =>
        api.v2EmiContractNumberContractualDocumentsDocumentIdDocumentRevisionGet(document),
      // The contract number is taken out of the argument, and whatever else the caller gives
      // becomes the body.
      mail: ({ contractNumber, ...body }) =>
        api.v2EmiContractNumberContractualDocumentsMailtoPost({ contractNumber, body }),
    },
    statements: {
      list: (account) => api.v2EmiAccountNumberStatementListGet(account),
      download: (statement) => api.v2EmiAccountNumberStatementDownloadGet(statement),
    },
  } satisfies SomeCalls;
}
