/*
 * Fits the shared history screen to buy-now-pay-later purchases: it supplies the loader, the row
 * and the names used for tests and tracking. HistoryScreen calls the loader for a further part,
 * and each transaction it gets is drawn by BnplTransactionRow.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { ContractsRouteArgs } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { HistoryScreen } from '../../../transactions/HistoryScreen.tsx';
import type { BnplTransaction } from '../BnplAccount.ts';
import { bnplRepository } from '../bnplRepository.ts';
import { BnplTransactionRow } from './BnplTransactionRow.tsx';

/** All that was bought from a buy-now-pay-later account. */
export function BnplHistoryScreen({ accountNumber }: ContractsRouteArgs) {
  const { di } = useSarvoCore();
  const { transactionHistory } = useL10n(L10nTiroSelfService);
  // The loader ignores the page number and goes on after the last transaction it is given. No day
  // is passed to the row, so its subtitle stays empty here.
  return (
    <HistoryScreen<BnplTransaction>
      title={transactionHistory}
      accountNumber={accountNumber}
      load={(_page, last) => bnplRepository(di).getTransactions(accountNumber, { last })}
      renderItem={(transaction) => <BnplTransactionRow {...{ accountNumber, transaction }} />}
      isByDayAlone
      screenName="bnpl_transactions_history"
      testID="__bnplTransactionsHistoryScreen__"
      appBarTestID="__creditCardTransactionsScreenAppBar__"
    />
  );
}
