/*
 * Reads accounts, their history and instalment plans through SalesApi. The requests go through the
 * helpers of accountRequests, which get the account number along with the call, and emiReplies
 * converts what comes back. Booked transactions and authorizations are read page by page with the
 * same page size, while an account or a plan is read in one go.
 */
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { SalesApi } from 'selfcareapi/sales';
import { historyPageSize } from '../../transactions/HistoryPart.ts';
import { accountRequests } from '../accountRequests.ts';
import { toAccount, toAuthorization, toPlan, toTransaction } from './emiReplies.ts';

/** Pellor cards, as the back-end knows them. Pages count from 1. */
export function emiRepository(di: ServiceLocator) {
  const api = di.get(SalesApi);
  const { read, ask, readPage } = accountRequests(di.get(Logger));
  return {
    getAccount: (accountNumber: string) =>
      ask(accountNumber, () => api.getEmiCardOverviewDetail({ accountNumber }), toAccount),
    /** What is booked. */
    getTransactions: (accountNumber: string, page = 1) =>
      readPage(
        accountNumber,
        historyPageSize,
        async () => {
          const query = { accountNumber, page };
          return (await api.v2EmiAccountNumberTransactionsHistoryTransactionsGet(query)).transactions;
        },
        toTransaction,
      ),
    /** What shops have asked for and not collected yet. */
    getAuthorizations: (accountNumber: string, page = 1) =>
      readPage(
        accountNumber,
        historyPageSize,
        async () => {
          const query = { accountNumber, page };
          const found = await api.v2EmiAccountNumberTransactionsHistoryAuthorizationsGet(query);
          // The id is made from the page and the position on it: the third authorization of page 2
          // gets "2.2". The page number keeps ids of different pages apart. The id stands for a
          // place in the list, so it can't be used to ask the back-end for anything.
          return found.authorizations?.map((it, index) => ({ ...it, id: `${page}.${index}` }));
        },
        toAuthorization,
      ),
    getInstalmentPlan: (accountNumber: string, installmentPlanId: string) =>
      read(accountNumber, async () => {
        // read gets no converter as ask does, so toPlan runs inside the callback, and an error in
        // it surfaces there as a failed request would.
        const plan = { accountNumber, installmentPlanId };
        return toPlan(
          await api.v2EmiAccountNumberInstallmentsInstallmentPlansInstallmentPlanIdDetailGet(plan),
        );
      }),
  };
}
