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

/** A transaction opens to show its number. One that is not booked yet has neither a number nor a time. */
export function LumarTransactionRow({ transaction, isDated = false }: LumarTransactionRowProps) {
  const { lumarTransactionId } = useL10n(L10nTiroSelfService);
  const { id, title = noValue, date, amount, currency, transactionType } = transaction;
  if (transactionType === 'authorization') {
    return (
      <TransactionRow
        transaction={{ ...transaction, title }}
        subtitle={isDated ? mediumDate(date) : undefined}
      />
    );
  }
  return (
    <ListItemRowExpandable
      title={title}
      subtitle={isDated ? longDate(date) : shortTime(date)}
      value={formatMoney(amount, currency)}
      detailLabel={lumarTransactionId}
      detailValue={id}
    />
  );
}
