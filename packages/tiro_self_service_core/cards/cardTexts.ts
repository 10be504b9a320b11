/*
 * Builds the texts for a card's alert and its masked number. The number loses its spaces and is
 * regrouped by fours, with no space at the end; a missing or empty one becomes noValue.
 */
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { formatMoney, noValue } from '../page/formatFact.ts';
import type { CardAlert } from './CardLook.ts';

export function alertText({ text, subject, amount }: CardAlert, currency: string): string {
  const money = formatMoney(amount?.value, currency);
  // This text is a function that takes the money into its sentence, so it cannot be joined like
  // the rest.
  if (text === 'creditCardTotalAmountDueAlert') {
    return L10nTiroSelfService.creditCardTotalAmountDueAlert(money);
  }
  const sentence = L10nTiroSelfService[text] + (subject ? L10nTiroSelfService[subject] : '');
  return amount ? `${sentence} ${money}` : sentence;
}

/** "**** **** **** 8025", however the back-end grouped it. */
export const cardNumberText = (maskedNumber: string | undefined): string =>
  maskedNumber?.replace(/\s/g, '').replace(/.{4}(?=.)/g, '$& ') || noValue;
