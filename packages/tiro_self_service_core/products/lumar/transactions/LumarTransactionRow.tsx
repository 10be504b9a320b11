import { useL10n } from 'sarvo_l10n';
import { longDate, mediumDate, shortTime } from 'sarvo_shared_core';
import { ListItemRowExpandable } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney, noValue } from '../../../page/formatFact.ts';
import { TransactionRow } from '../../../transactions/TransactionRow.tsx';
import type { LumarTransaction } from '../LumarAccount.ts';

interface LumarTransactionRowProps {
  readonly transaction: LumarTransaction;
  /** Tells the day too, where no heading above it does. */
  readonly isDated?: boolean;
}

/** A transaction opens to show its number, where it has one. What is not booked yet has a day and no time. */
export function LumarTransactionRow({ transaction, isDated = false }: LumarTransactionRowProps) {
  const { lumarTransactionId } = useL10n(L10nTiroSelfService);
  const { number, title = noValue, date, amount, currency, transactionType } = transaction;
  const time = isDated ? longDate(date) : shortTime(date);
  const day = isDated ? mediumDate(date) : undefined;
  if (number === undefined) {
    const isPending = transactionType === 'authorization';
    return <TransactionRow transaction={{ ...transaction, title }} subtitle={isPending ? day : time} />;
  }
  return (
    <ListItemRowExpandable
      title={title}
      subtitle={time}
      value={formatMoney(amount, currency)}
      detailLabel={lumarTransactionId}
      detailValue={number}
    />
  );
}
