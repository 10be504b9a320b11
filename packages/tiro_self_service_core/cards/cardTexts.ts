import type { Decimal } from 'decimal.js';
import { CurrencyFormatter, type DateTime, mediumDate } from 'sarvo_shared_core';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { CardAlert } from './CardLook.ts';

const nothing = '—';

/** In the market's currency unless another is given. */
export const moneyText = (value: Decimal | undefined, currency?: string): string =>
  value === undefined ? nothing : CurrencyFormatter.formatCurrency(value, { currency });

export const dayText = (date: DateTime | undefined): string =>
  date === undefined ? nothing : mediumDate(date);

export function alertText({ text, subject, amount }: CardAlert, currency: string): string {
  if (text === 'creditCardTotalAmountDueAlert') {
    return L10nTiroSelfService.creditCardTotalAmountDueAlert(moneyText(amount?.value, currency));
  }
  const sentence = L10nTiroSelfService[text] + (subject ? L10nTiroSelfService[subject] : '');
  return amount ? `${sentence} ${moneyText(amount.value)}` : sentence;
}

/** "**** **** **** 8025", however the back-end grouped it. */
export const cardNumberText = (maskedNumber: string | undefined): string =>
  maskedNumber?.replace(/\s/g, '').replace(/.{4}(?=.)/g, '$& ') || nothing;
