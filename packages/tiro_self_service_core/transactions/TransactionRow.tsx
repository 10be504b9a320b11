/*
 * Lays out one transaction as a list row with its title, its amount and a chip for its status. The
 * chip comes from the transaction's type first and from the caller's `look` second.
 */
import type { Decimal } from 'decimal.js';
import type { ReactNode } from 'react';
import { useL10n } from 'sarvo_l10n';
import { chipThemes, ListItemRow } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../page/formatFact.ts';
import type { StatusLook } from '../page/statusLooks.ts';
import type { RelTransaction } from './RelTransaction.ts';

interface TransactionRowProps {
  /**
   * Asks for no `id` or `date`, as the row shows neither by itself; a caller who wants the day
   * shown passes it in `subtitle`.
   */
  readonly transaction: Pick<RelTransaction, 'transactionType'> & {
    readonly title?: string | undefined;
    readonly amount?: Decimal | undefined;
    readonly currency?: string | undefined;
  };
  readonly subtitle?: ReactNode;
  /** How it stands once it is booked. */
  readonly look?: StatusLook | undefined;
  readonly onTap?: (() => void) | undefined;
  readonly testID?: string;
}

/**
 * `text` is a key into the translations, not the words shown.
 */
const pending: StatusLook = { text: 'pending', theme: chipThemes.grey };

/** A transaction among others. */
export function TransactionRow({ transaction, subtitle, look, onTap, testID }: TransactionRowProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { title = '', amount, currency, transactionType } = transaction;
  // Pending wins over `look`: an authorisation is shown as pending even if the caller passes
  // another status. Without either there is no chip.
  const chip = transactionType === 'authorization' ? pending : look;
  return (
    <ListItemRow
      title={title}
      subtitle={subtitle}
      value={formatMoney(amount, currency)}
      chipText={chip && l10n[chip.text]}
      chipTheme={chip?.theme}
      showArrow={false}
      onTap={onTap}
      testID={testID}
    />
  );
}
