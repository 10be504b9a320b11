import type { ReactElement } from 'react';
import type { PagedList } from 'sarvo_bloc';
import { useL10n } from 'sarvo_l10n';
import { DayDivider, SectionDivider, SectionHeading } from 'sarvo_ui';
import { PagedView } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { NothingYet } from '../statements/NothingYet.tsx';
import type { RelTransaction } from './RelTransaction.ts';

interface RelTransactionsViewProps<T extends RelTransaction> {
  readonly list: PagedList<T>;
  readonly renderItem: (transaction: T) => ReactElement;
  /** Only the days have headings: whether something is pending says nothing of this product. */
  readonly isByDayAlone?: boolean | undefined;
  /** Stands in for an empty history. */
  readonly empty?: ReactElement;
  /** Names the screen in analytics. */
  readonly screenName: string;
}

/** An account's history, under the days on which something happened. What is pending has a heading of its own. */
export function RelTransactionsView<T extends RelTransaction>({
  list,
  renderItem,
  isByDayAlone = false,
  empty,
  screenName,
}: RelTransactionsViewProps<T>) {
  const l10n = useL10n(L10nTiroSelfService);
  return (
    <PagedView
      list={list}
      screenName={screenName}
      // Those of other products are found by it too.
      testID="__creditCardTransactionHistoryList__"
      empty={empty ?? <NothingYet title={l10n.noAvailableTransactions} />}
      renderItem={(transaction, _index, previous) => {
        const isFirstOfKind = !isByDayAlone && previous?.transactionType !== transaction.transactionType;
        return (
          <>
            {isFirstOfKind && <KindHeading {...{ transaction, previous }} />}
            <DayDivider date={transaction.date} previous={isFirstOfKind ? undefined : previous?.date} />
            {renderItem(transaction)}
          </>
        );
      }}
    />
  );
}

interface KindHeadingProps {
  readonly transaction: RelTransaction;
  readonly previous: RelTransaction | undefined;
}

/** Where nothing is pending, the rest needs no name. */
function KindHeading({ transaction, previous }: KindHeadingProps) {
  const { pendingTransactions, transactions } = useL10n(L10nTiroSelfService);
  if (transaction.transactionType === 'authorization') return <SectionHeading title={pendingTransactions} />;
  if (!previous) return null;
  return (
    <>
      <SectionDivider />
      <SectionHeading title={transactions} />
    </>
  );
}
