import type { ComponentType, ReactNode } from 'react';
import { token } from 'sarvo_core';
import type { IncomeOfferBannerData, LoanOfferModel } from 'tiro_domain';

export interface OfferBannersProps {
  /** Tells what stands there. */
  readonly hasTitle?: boolean;
  /** A row that scrolls sideways; otherwise a column. */
  readonly horizontal: boolean;
  readonly trackingType: 'homeDashboard' | 'loanDashboard';
  /** Stands in where there is nothing to offer. Without it, nobody is told of a failure either. */
  readonly placeholder?: ReactNode;
  readonly showIncomeBanner?: boolean;
  /** Adds those that the market always has. */
  readonly includeCountrySpecific?: boolean;
  /** Shown in place of the back-end's where one of them is given. */
  readonly incomeOffer?: IncomeOfferBannerData | undefined;
  readonly loanOffers?: readonly LoanOfferModel[];
}

/** Loans that the customer can apply for. They are kept fresh by what `HomeEvents` tells. */
export interface IOfferBanners {
  /** Analytics hear of what is offered once more: the customer opens the loans tab, where offers stand too. */
  trackAgain(): void;
  /** Loads with the first screen that shows offers. */
  loadBanners(): Promise<{
    /** Invites the customer to enter an income. It draws nothing where the back-end doesn't. */
    readonly IncomeOffer: ComponentType;
    readonly OfferBanners: ComponentType<OfferBannersProps>;
  }>;
}
export const IOfferBanners = token<IOfferBanners>('IOfferBanners');
