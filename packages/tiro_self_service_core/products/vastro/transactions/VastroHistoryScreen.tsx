import { useState } from 'react';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { ContractsRouteArgs, VastroTransaction } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import { pendingFirst } from '../../../transactions/pendingFirst.ts';
import { RelTransactionsView } from '../../../transactions/RelTransactionsView.tsx';
import { useHistory } from '../../../transactions/useHistory.ts';
import { vastroRepository } from '../vastroRepository.ts';
import { VastroTransactionRow } from './VastroTransactionRow.tsx';

/** All that was bought from a credit line. */
export function VastroHistoryScreen({ accountNumber }: ContractsRouteArgs) {
  const { di } = useSarvoCore();
  const { transactionHistory } = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('vastro', accountNumber);
  useOnOpened(() => track('vastroTransactionHistoryView'));
  const [repository] = useState(() => vastroRepository(di));
  const list = useHistory<VastroTransaction>(
    pendingFirst(
      (part) => repository.getAuthorizations(accountNumber, part),
      (part) => repository.getTransactions(accountNumber, part),
    ),
    accountNumber,
  );
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={transactionHistory} />}
      body={
        <RelTransactionsView
          list={list}
          screenName="vastro_transactions_history"
          renderItem={(transaction) => <VastroTransactionRow {...{ accountNumber, transaction }} />}
        />
      }
    />
  );
}
