/*
 * Formats the amount of a service and sets it in a text for a one-time fee if the type is `ha`, or
 * for a monthly price otherwise, unknown types included.
 */
import { CurrencyFormatter } from 'sarvo_shared_core';
import type { VasProduct } from '../../domain/offers/VasProduct.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** "35.000 ₫/tháng". Nothing where the lender names no price. */
export function servicePrice({ amount, type }: VasProduct): string | undefined {
  // An amount of 0 is still a price and gets formatted.
  if (amount === undefined) return undefined;
  const { oneTimeFee, valueMonts } = L10nTiroLoanOriginationUnified;
  return (type === 'ha' ? oneTimeFee : valueMonts)(CurrencyFormatter.formatCurrency(amount));
}
