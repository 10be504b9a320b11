import { Decimal } from 'decimal.js';
import { CurrencyFormatter, type DateTime, localDecimal, mediumDate } from 'sarvo_shared_core';

/** Writes what the back-end gave, if it did. */
export const written = <T>(value: T | undefined, write: (value: T) => string): string | undefined =>
  value === undefined ? undefined : write(value);

/** Without a currency, amounts are in the market's. */
export const moneyIn =
  (currency: string) =>
  (amount: number | Decimal): string =>
    CurrencyFormatter.formatCurrency(amount, { currency });

/** "12", "12,50": a fraction always has two digits. */
export const formatInterest = (rate: Decimal): string =>
  localDecimal(rate.isInteger() ? rate.toFixed() : rate.toFixed(2, Decimal.ROUND_HALF_UP));

export const dayOf = (date: DateTime): string => mediumDate(date);
