import type { ServiceLocator } from 'sarvo_core';
import { SalesApi } from 'selfcareapi/sales';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

export function lumarCalls(locator: ServiceLocator) {
  const api = locator.get(SalesApi);
  return {
    overview: (accountNumber) =>
      api.v2LumarAccountNumberCardOverviewDetailGet({ accountNumber }, RetrofitRequestOptions.refresh()),
  } satisfies SomeCalls;
}
