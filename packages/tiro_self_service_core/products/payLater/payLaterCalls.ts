/*
 * Binds the card's overview request to the API instance that the locator gives; each request
 * carries the options made by `RetrofitRequestOptions.refresh()`.
 */
import type { ServiceLocator } from 'sarvo_core';
import { PayLaterApi } from 'selfcareapi/payLater';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

export function payLaterCalls(locator: ServiceLocator) {
  const api = locator.get(PayLaterApi);
  return {
    overview: (accountNumber) =>
      api.v2PayLaterAccountNumberCardOverviewDetailGet({ accountNumber }, RetrofitRequestOptions.refresh()),
  } satisfies SomeCalls;
}
