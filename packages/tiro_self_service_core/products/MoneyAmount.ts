import type { Decimal } from 'decimal.js';
import { record } from 'sarvo_bloc';

/** An amount as the back-end gives it: either part may be missing. */
export interface MoneyAmount {
  readonly value: Decimal | undefined;
  readonly currency: string | undefined;
}

export const MoneyAmount = (value: Decimal | undefined, currency: string | undefined): MoneyAmount =>
  record('MoneyAmount', { value, currency });

/** None is an amount without a value. */
export const toMoneyAmount = ({ value, currency }: Partial<MoneyAmount> = {}): MoneyAmount =>
  MoneyAmount(value, currency);
