import type { Decimal } from 'decimal.js';
import { CurrencyFormatter, type DateTime, mediumDate } from 'sarvo_shared_core';

/** Stands for a value that the back-end did not give. */
export const noValue = '—';

/** In the market's currency unless another is given. */
export const formatMoney = (value: Decimal | undefined, currency?: string): string =>
  value ? CurrencyFormatter.formatCurrency(value, { currency }) : noValue;

/** With the smallest coins: for parts that the customer may add up. */
export const formatExactMoney = (value: Decimal | undefined, currency: string | undefined): string =>
  value ? CurrencyFormatter.formatExactly(value, currency) : noValue;

export const formatDay = (date: DateTime | undefined): string => (date ? mediumDate(date) : noValue);
