import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import type { IncomeOfferBannerData, LoanOfferModel, OfferDeeplinkArguments } from 'tiro_domain';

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

export interface IOfferBannerRepository {
  getOfferBanners(): Promise<Result<OfferBannerData, OfferBannerFailure>>;
  /** Those of a campaign, for the customer who followed its link. */
  getDeeplinkOffers(campaign: OfferDeeplinkArguments): Promise<Result<OfferBannerData, OfferBannerFailure>>;
}
