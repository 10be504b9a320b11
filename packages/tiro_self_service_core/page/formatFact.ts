import type { Decimal } from 'decimal.js';
import { CurrencyFormatter, type DateTime, mediumDate } from 'sarvo_shared_core';

/** Stands for a value that the back-end did not give. */
export const noValue = '—';

/** In the market's currency unless another is given. */
export const formatMoney = (value: Decimal | undefined, currency?: string): string =>
  value ? CurrencyFormatter.formatCurrency(value, { currency }) : noValue;

export const formatDay = (date: DateTime | undefined): string => (date ? mediumDate(date) : noValue);
