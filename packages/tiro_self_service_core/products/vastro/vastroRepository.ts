import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { VastroApi } from 'selfcareapi/vastro';
import { accountRequests } from '../accountRequests.ts';
import { toAccount, toTransaction } from './vastroReplies.ts';

/** Vastro credit lines, as the back-end knows them. */
export function vastroRepository(di: ServiceLocator) {
  const api = di.get(VastroApi);
  const { ask, historyOf } = accountRequests(di.get(Logger));
  return {
    getAccount: (accountNumber: string) =>
      ask(accountNumber, () => api.v2VastroAccountNumberCardOverviewDetailGet({ accountNumber }), toAccount),
    /** What is booked. */
    getTransactions: historyOf(
      (part) => api.v2VastroAccountNumberHistoryTransactionsGet(part),
      ({ transactions }) => transactions,
      toTransaction,
    ),
    /** What shops have asked for and not collected yet. */
    getAuthorizations: historyOf(
      (part) => api.v2VastroAccountNumberHistoryAuthorizationsGet(part),
      ({ authorizations }) => authorizations,
      toTransaction,
    ),
  };
}
