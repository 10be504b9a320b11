import { Fragment, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import { HeadingButton, SarvoProgressIndicator, Section, SectionHeading, spacing } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { type RelTransaction, transactionKey } from './RelTransaction.ts';

interface LatestTransactionsProps<T extends RelTransaction> {
  /** None while they are on their way. */
  readonly transactions: readonly T[] | undefined;
  /** `day` is when it was. The whole history says that above its rows. */
  readonly renderItem: (transaction: T, day: string) => ReactElement;
  /** Leads to the whole history. Left out where there is none. */
  readonly onAll?: (() => void) | undefined;
  readonly testID?: string;
  /** Of a history other than the main one. */
  readonly title?: string;
  readonly subtitle?: string;
  /** Stands in for the subtitle where nothing happened yet. */
  readonly emptyText?: string | undefined;
}

/** The newest of an account's history, on the account's own page. */
export function LatestTransactions<T extends RelTransaction>({
  transactions,
  renderItem,
  onAll,
  testID,
  title,
  subtitle,
  emptyText,
}: LatestTransactionsProps<T>) {
  const l10n = useL10n(L10nTiroSelfService);
  const isEmpty = transactions?.length === 0;
  return (
    <Section
      heading={
        <SectionHeading
          title={title ?? l10n.transactionHistory}
          subtitle={
            isEmpty ? (emptyText ?? l10n.noAvailableTransactions) : (subtitle ?? l10n.last3Transactions)
          }
          button={onAll && <HeadingButton text={l10n.viewAll} onPressed={onAll} testID={testID} />}
        />
      }
    >
      {transactions === undefined && (
        <View style={styles.wait}>
          <SarvoProgressIndicator />
        </View>
      )}
      {transactions?.map((transaction) => (
        <Fragment key={transactionKey(transaction)}>
          {renderItem(transaction, mediumDate(transaction.date))}
        </Fragment>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({ wait: { alignItems: 'center', padding: spacing.l } });
