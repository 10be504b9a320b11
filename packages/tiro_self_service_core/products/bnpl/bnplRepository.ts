/*
 * Gathers the requests for one kind of account behind methods that take an account number, so
 * screens need not know the API or the shape of its replies. Each request is passed as a function
 * to a helper from accountRequests, which decides when to run it, and most replies go through a
 * converter from bnplReplies.
 */
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { BNPLApi } from 'selfcareapi/bnpl';
import { accountRequests } from '../accountRequests.ts';
import { toAccount, toPlanDetail, toPlans, toTransaction } from './bnplReplies.ts';

/** Buy-now-pay-later accounts, as the back-end knows them. */
export function bnplRepository(di: ServiceLocator) {
  const api = di.get(BNPLApi);
  // The helpers differ in what they are given: ask takes a converter for the reply, read takes
  // none, historyOf takes a request by part with a way to find and convert its items, and order is
  // used for the one call that changes something.
  const { read, ask, historyOf, order } = accountRequests(di.get(Logger));
  return {
    getAccount: (accountNumber: string) =>
      ask(accountNumber, () => api.v2BnplAccountNumberCardOverviewDetailGet({ accountNumber }), toAccount),
    getTransactions: historyOf(
      (part) => api.v2BnplAccountNumberHistoryTransactionsGet(part),
      ({ transactions }) => transactions,
      toTransaction,
    ),
    getInstallmentPlans: (accountNumber: string) =>
      ask(accountNumber, () => api.v2BnplAccountNumberInstallmentPlansListGet({ accountNumber }), toPlans),
    // The plan id alone is not enough: the account number goes into the request as well as to ask.
    getInstallmentPlan: (accountNumber: string, installmentPlanId: string) =>
      ask(
        accountNumber,
        () => api.getBnplInstallmentPlanDetail({ accountNumber, installmentPlanId }),
        toPlanDetail,
      ),
    /** The contract of one plan. */
    getSubContract: (accountNumber: string, loanCode: string) =>
      read(accountNumber, () => api.downloadBnplSubContract({ accountNumber, loanCode })),

    /** Plans that can be repaid before their time, or soon will be. */
    getEarlyRepayments: (accountNumber: string) =>
      ask(
        accountNumber,
        () => api.getFullEarlyRepayment({ accountNumber }),
        ({ ferInstallmentPlans = [] }) => ferInstallmentPlans,
      ),
    /** What is left of these plans becomes due at once. */
    repayEarly: (accountNumber: string, planIds: readonly string[]) =>
      order(accountNumber, () => api.createFullEarlyRepayment({ accountNumber, body: planIds })),
  };
}
