/*
 * Finds words for a loan in its titles. `loanTitle` builds on `goodsOf`, which skips empty texts
 * as well as missing ones.
 */
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { LoanProduct } from '../FinancialCardState.ts';
import type { LoanDetail } from './LoanDetail.ts';

/** What was bought with a loan. */
export const goodsOf = (loan: LoanDetail | undefined): string | undefined =>
  loan?.commodityDescription || loan?.productName || undefined;

/** Heads the screens of a loan. */
export function loanTitle(product: LoanProduct, loan: LoanDetail | undefined): string {
  const { personalLoan, posloanYourConsumerLoan, posloanYourPersonalLoan } = L10nTiroSelfService;
  if (product === 'cash') return personalLoan;
  // While the loan is still loading there are no goods, so the general title stands in and may
  // change once it arrives.
  const goods = goodsOf(loan);
  return goods ? posloanYourPersonalLoan(goods) : posloanYourConsumerLoan;
}
