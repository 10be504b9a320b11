import type { ServiceLocator } from 'sarvo_core';
import { BNPLApi } from 'selfcareapi/bnpl';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

export function bnplCalls(locator: ServiceLocator) {
  const api = locator.get(BNPLApi);
  return {
    overview: (accountNumber) =>
      api.v2BnplAccountNumberCardOverviewDetailGet({ accountNumber }, RetrofitRequestOptions.refresh()),
    statements: {
      list: (account) => api.v2BnplAccountNumberStatementListGet(account),
      download: (statement) => api.v2BnplAccountNumberStatementDownloadGet(statement),
    },
  } satisfies SomeCalls;
}
