import type { Decimal } from 'decimal.js';
import { CurrencyFormatter } from 'sarvo_shared_core';

/** Orders and instalments are told without decimals. */
export const money = (amount: Decimal) => CurrencyFormatter.formatCurrency(amount, { decimalDigits: 0 });
