import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { PayLaterApi } from 'selfcareapi/payLater';
import { accountRequests } from '../accountRequests.ts';
import { toAccount, toTransaction } from './payLaterReplies.ts';

/** Pay-later accounts, as the back-end knows them. No page shows them. */
export function payLaterRepository(di: ServiceLocator) {
  const api = di.get(PayLaterApi);
  const { ask, historyOf } = accountRequests(di.get(Logger));
  return {
    getAccount: (accountNumber: string) =>
      ask(
        accountNumber,
        () => api.v2PayLaterAccountNumberCardOverviewDetailGet({ accountNumber }),
        toAccount,
      ),
    /** What is booked. */
    getTransactions: historyOf(
      (part) => api.getPayLaterTransactions(part),
      ({ transactions }) => transactions,
      toTransaction,
    ),
    /** What shops have asked for and not collected yet. */
    getAuthorizations: historyOf(
      (part) => api.getPayLaterAuthorizations({ ...part, authorizationStatusFilter: 'approved' }),
      ({ authorizations }) => authorizations,
      toTransaction,
    ),
  };
}
