/*
 * Binds the calls for a loan to its API clients: the overview goes to `LoansApi`, the contractual
 * documents to `SalesApi`. Both clients are fetched once, when `loanCalls` runs.
 */
import type { ServiceLocator } from 'sarvo_core';
import { LoansApi } from 'selfcareapi/loans';
import { SalesApi } from 'selfcareapi/sales';
import { RetrofitRequestOptions } from 'tiro_api';
import type { SomeCalls } from '../ProductCalls.ts';

export function loanCalls(locator: ServiceLocator) {
  const loans = locator.get(LoansApi);
  const sales = locator.get(SalesApi);
  return {
    overview: (contractNumber) =>
      loans.v2LoansContractNumberCardOverviewDetailGet({ contractNumber }, RetrofitRequestOptions.refresh()),
    documents: {
      list: (contract) => sales.v2LoansContractNumberContractualDocumentsGet(contract),
      download: (document) =>
        sales.v2LoansContractNumberContractualDocumentsDocumentIdDocumentRevisionGet(document),
      // The number is sent as a parameter of its own, so it is split off and the remaining fields
      // alone form the body.
      mail: ({ contractNumber, ...body }) =>
        sales.v2LoansContractNumberContractualDocumentsMailtoPost({ contractNumber, body }),
    },
  } satisfies SomeCalls;
}
