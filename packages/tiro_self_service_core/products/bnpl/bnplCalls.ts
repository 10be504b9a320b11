/*
 * Maps the calls that products have in common onto the buy-now-pay-later API, mostly by renaming
 * arguments.
 */
import type { ServiceLocator } from 'sarvo_core';
import { BNPLApi } from 'selfcareapi/bnpl';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

export function bnplCalls(locator: ServiceLocator) {
  const api = locator.get(BNPLApi);
  return {
    overview: (accountNumber) =>
      api.v2BnplAccountNumberCardOverviewDetailGet({ accountNumber }, RetrofitRequestOptions.refresh()),
    documents: {
      // The API wants the contract number under the name accountNumber, here and in the two calls
      // below.
      list: ({ contractNumber }) => api.getBnplContractualDocuments({ accountNumber: contractNumber }),
      download: ({ contractNumber, ...document }) =>
        api.downloadBnplContractualDocument({ accountNumber: contractNumber, ...document }),
      // Unlike in download, the remaining fields travel together as the body and not as separate
      // parameters.
      mail: ({ contractNumber, ...body }) =>
        api.mailBnplContractualDocument({ accountNumber: contractNumber, body }),
    },
    statements: {
      list: (account) => api.v2BnplAccountNumberStatementListGet(account),
      download: (statement) => api.v2BnplAccountNumberStatementDownloadGet(statement),
    },
  } satisfies SomeCalls;
}
