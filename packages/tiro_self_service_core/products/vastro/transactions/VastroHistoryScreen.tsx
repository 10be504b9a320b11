/*
 * Shows the transaction history of one account by giving the shared HistoryScreen a loader and a
 * row. The loader joins two sources through pendingFirst, authorizations being handed over before
 * booked transactions, and both pass on the part they are asked for. Rows get no day here, unlike
 * on the account page, so they carry no subtitle.
 */
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { ContractsRouteArgs } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { HistoryScreen } from '../../../transactions/HistoryScreen.tsx';
import { pendingFirst } from '../../../transactions/pendingFirst.ts';
import type { VastroTransaction } from '../VastroAccount.ts';
import { vastroRepository } from '../vastroRepository.ts';
import { VastroTransactionRow } from './VastroTransactionRow.tsx';

/** All that was bought from a credit line. */
export function VastroHistoryScreen({ accountNumber }: ContractsRouteArgs) {
  const { di } = useSarvoCore();
  const { transactionHistory } = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('vastro', accountNumber);
  useOnOpened(() => track('vastroTransactionHistoryView'));
  // Made anew on each render, together with the loader built from it below; neither is memoized.
  const repository = vastroRepository(di);
  return (
    <HistoryScreen<VastroTransaction>
      title={transactionHistory}
      accountNumber={accountNumber}
      load={pendingFirst(
        (part) => repository.getAuthorizations(accountNumber, part),
        (part) => repository.getTransactions(accountNumber, part),
      )}
      renderItem={(transaction) => <VastroTransactionRow {...{ accountNumber, transaction }} />}
      screenName="vastro_transactions_history"
      testID="__vastroTransactionsHistoryScreen__"
      appBarTestID="__vastroTransactionsScreenAppBar__"
    />
  );
}
