import { Fragment, type ReactElement } from 'react';
import { useL10n } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import { HeadingButton, Section, SectionHeading } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { type RelTransaction, transactionKey } from './RelTransaction.ts';

interface LatestTransactionsProps<T extends RelTransaction> {
  readonly transactions: readonly T[];
  /** `day` is when it was. The whole history says that above its rows. */
  readonly renderItem: (transaction: T, day: string) => ReactElement;
  /** Leads to the whole history. Left out where there is none. */
  readonly onAll: (() => void) | undefined;
  readonly testID: string;
  /** Of a history other than the main one. */
  readonly title?: string;
  readonly subtitle?: string;
}

/** The newest of an account's history, on the account's own page. */
export function LatestTransactions<T extends RelTransaction>({
  transactions,
  renderItem,
  onAll,
  testID,
  title,
  subtitle,
}: LatestTransactionsProps<T>) {
  const l10n = useL10n(L10nTiroSelfService);
  const isEmpty = transactions.length === 0;
  return (
    <Section
      heading={
        <SectionHeading
          title={title ?? l10n.transactionHistory}
          subtitle={isEmpty ? l10n.noAvailableTransactions : (subtitle ?? l10n.last3Transactions)}
          button={onAll && <HeadingButton text={l10n.viewAll} onPressed={onAll} testID={testID} />}
        />
      }
    >
      {transactions.map((transaction) => (
        <Fragment key={transactionKey(transaction)}>
          {renderItem(transaction, mediumDate(transaction.date))}
        </Fragment>
      ))}
    </Section>
  );
}
