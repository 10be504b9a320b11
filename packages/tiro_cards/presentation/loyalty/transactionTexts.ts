import { CurrencyFormatter } from 'sarvo_shared_core';
import type { CardTransaction } from '../../domain/CardTransaction.ts';
import { L10nTiroCards as texts } from '../../l10n/L10nTiroCards.ts';
import type { CardText } from '../introduction/CardNotes.tsx';

const eventTypes: Readonly<Record<string, CardText>> = {
  CHARGE_BACK: 'tiroCardsTransactionTypeChargeBack',
  ADJUSTMENT: 'tiroCardsTransactionTypeAdjustment',
  POS: 'tiroCardsTransactionTypePos',
  POS_CNP: 'tiroCardsTransactionTypePosCnp',
  TRANSFER_TX_TO_EPP: 'tiroCardsTransactionTypeTransferTxToEpp',
};

/** What the card was used for; in the back-end's own word where the app knows no other. */
export function eventTypeOf({ eventType }: CardTransaction): string {
  const known = eventTypes[eventType.toUpperCase()];
  return known ? texts[known] : eventType;
}

/** "Cashback 120.000 ₫", or "Transaction 640.000 ₫". */
export function headingOf({ kind, eventAmount }: CardTransaction): string {
  const amount = CurrencyFormatter.formatCurrency(eventAmount);
  return kind === 'earning'
    ? texts.tiroCardsTransactionWithValue(amount)
    : texts.tiroCardsTransactionCashbackWithValue(amount);
}

/** The same in a list, where it also says what the card was used for. */
export function titleOf(transaction: CardTransaction): string {
  const { kind, eventType, eventAmount } = transaction;
  const amount = CurrencyFormatter.formatCurrency(eventAmount);
  if (kind === 'spending') return texts.tiroCardsTransactionCashbackWithValue(amount);
  return eventType.toUpperCase() in eventTypes
    ? texts.tiroCardsTransactionTypeWithValue(eventTypeOf(transaction), amount)
    : texts.tiroCardsTransactionWithValue(amount);
}
