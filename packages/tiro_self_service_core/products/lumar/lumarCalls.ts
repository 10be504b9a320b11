/*
 * Maps the general product calls to the endpoints of this credit line. The API is looked up once,
 * and the returned functions share it and pass on its results unchanged.
 */
import type { ServiceLocator } from 'sarvo_core';
import { SalesApi } from 'selfcareapi/sales';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

/**
 * The overview is requested with the refresh option, while the other calls pass no options.
 */
export function lumarCalls(locator: ServiceLocator) {
  const api = locator.get(SalesApi);
  return {
    overview: (accountNumber) =>
      api.v2LumarAccountNumberCardOverviewDetailGet({ accountNumber }, RetrofitRequestOptions.refresh()),
    documents: {
      list: (contract) => api.v2LumarContractNumberContractualDocumentsGet(contract),
      download: (document) =>
        api.v2LumarContractNumberContractualDocumentsDocumentIdDocumentRevisionGet(document),
      // The contract number goes apart from the body, and whatever else the caller gives is sent
      // as the body.
      mail: ({ contractNumber, ...body }) =>
        api.v2LumarContractNumberContractualDocumentsMailtoPost({ contractNumber, body }),
    },
    statements: {
      list: (account) => api.v2LumarAccountNumberStatementListGet(account),
      download: (statement) => api.v2LumarAccountNumberStatementDownloadGet(statement),
    },
  } satisfies SomeCalls;
}
