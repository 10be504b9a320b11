/*
 * Describes the outcome of loading offer banners: an income offer that may be absent beside a
 * possibly empty list, or one of two failures.
 */
import { type CaseOf, union } from 'sarvo_bloc';
import type { IncomeOfferBannerData, LoanOfferModel } from 'tiro_domain';

export interface OfferBannerData {
  readonly incomeOffer: IncomeOfferBannerData | undefined;
  readonly loanOffers: readonly LoanOfferModel[];
}

export const OfferBannerFailure = union('OfferBannerFailure', {
  /** What makes the offers is overloaded for a moment. */
  rtdm: () => ({}),
  unexpected: () => ({}),
});
export type OfferBannerFailure = CaseOf<typeof OfferBannerFailure>;
