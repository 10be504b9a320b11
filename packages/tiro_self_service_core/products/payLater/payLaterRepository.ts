import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { PayLaterApi } from 'selfcareapi/payLater';
import { PayLaterOverviewDetailDataMapper, PaylaterTransactionMapper } from 'tiro_mappers';
import { accountRequests } from '../accountRequests.ts';

const { toDomain } = PaylaterTransactionMapper;

/** Pay-later accounts, as the back-end knows them. No page shows them. */
export function payLaterRepository(di: ServiceLocator) {
  const api = di.get(PayLaterApi);
  const { read, historyOf } = accountRequests(di.get(Logger));
  return {
    getAccount: (accountNumber: string) =>
      read(accountNumber, async () => {
        const reply = await api.v2PayLaterAccountNumberCardOverviewDetailGet({ accountNumber });
        return PayLaterOverviewDetailDataMapper.toDomain(reply.read());
      }),
    /** What is booked. */
    getTransactions: historyOf(
      (part) => api.getPayLaterTransactions(part),
      ({ transactions }) => transactions,
      toDomain,
    ),
    /** What shops have asked for and not collected yet. */
    getAuthorizations: historyOf(
      (part) => api.getPayLaterAuthorizations({ ...part, authorizationStatusFilter: 'approved' }),
      ({ authorizations }) => authorizations,
      toDomain,
    ),
  };
}
