import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { BnplTransaction, ContractsRouteArgs } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { RelTransactionsView } from '../../../transactions/RelTransactionsView.tsx';
import { useHistory } from '../../../transactions/useHistory.ts';
import { bnplRepository } from '../bnplRepository.ts';
import { BnplTransactionRow } from './BnplTransactionRow.tsx';

/** All that was bought from a buy-now-pay-later account. */
export function BnplHistoryScreen({ accountNumber }: ContractsRouteArgs) {
  const { di } = useSarvoCore();
  const { transactionHistory } = useL10n(L10nTiroSelfService);
  const [repository] = useState(() => bnplRepository(di));
  const list = useHistory<BnplTransaction>(
    (_page, last) => repository.getTransactions(accountNumber, { last }),
    accountNumber,
  );
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={transactionHistory} />}
      body={
        <RelTransactionsView
          list={list}
          screenName="bnpl_transactions_history"
          renderItem={(transaction) => <BnplTransactionRow {...{ accountNumber, transaction }} />}
        />
      }
    />
  );
}
