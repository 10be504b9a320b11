import { CurrencyFormatter } from 'sarvo_shared_core';

/** The lender may have written a fee as a plain number, or in any other way. */
export const amountIn = (text: string): string =>
  /^\d+$/.test(text) ? CurrencyFormatter.formatCurrency(Number(text)) : text;
