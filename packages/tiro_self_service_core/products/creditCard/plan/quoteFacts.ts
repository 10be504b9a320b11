import type { Decimal } from 'decimal.js';
import type { CreditCardIpConversionQuote } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';

/** Offers and plans put a shorter dash than other pages for what is not known. */
export const planMoney = (value: Decimal | undefined, currency: string): string =>
  value ? formatMoney(value, currency) : '-';

/** What paying in instalments costs. */
export const quoteFacts = (
  { monthlyInterestRate, fees = [] }: CreditCardIpConversionQuote,
  currency: string,
): readonly { readonly title: string; readonly value: string }[] => [
  {
    title: L10nTiroSelfService.interestRate,
    value: monthlyInterestRate ? `${monthlyInterestRate.toFixed(2)}%` : '-',
  },
  ...fees.map(({ label = '', amount }) => ({ title: label, value: planMoney(amount, currency) })),
];
