import { Decimal } from 'decimal.js';
import { formatNumber, type NumberLocale, numberSymbols } from 'sarvo_shared_core';

/** Digits as a whole amount in the grouping of a locale, without a symbol and without leading zeros. */
export function wholeAmount(digits: string, locale: NumberLocale): string {
  if (digits === '') return '';
  const pattern = numberSymbols[locale].currencyPattern;
  // The pattern may part number and symbol by a no-break space, which stays behind.
  return formatNumber(new Decimal(digits), { locale, pattern, symbol: '', decimalDigits: 0 }).trim();
}
