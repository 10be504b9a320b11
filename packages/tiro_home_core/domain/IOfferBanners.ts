import type { ComponentType, ReactNode } from 'react';
import type { Cubit } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { IncomeOfferBannerData, LoanOfferModel } from 'tiro_domain';

export interface OfferBannersState {
  readonly incomeOffer?: IncomeOfferBannerData | undefined;
  readonly loanOffers: readonly LoanOfferModel[];
  readonly phoneNumber?: string | undefined;
  readonly isLoading: boolean;
  /** The offers could not be had. Those of before stay. */
  readonly isError: boolean;
  /** Whether what the customer sees of the income offer is told to analytics. */
  readonly trackEvents: boolean;
}

type TrackingType = 'homeDashboard' | 'loanDashboard';

export interface IncomeBannerProps {
  readonly offer: IncomeOfferBannerData;
  readonly phoneNumber: string | undefined;
  readonly trackingType: TrackingType;
  readonly isLoading: boolean;
}

export interface OfferBannersProps {
  readonly title?: string;
  /** A row that scrolls sideways; otherwise a column. */
  readonly horizontal: boolean;
  readonly trackingType: TrackingType;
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
  readonly bloc: Cubit<OfferBannersState>;
  /** The customer opens the loans tab, where offers stand too. */
  trackLoanDashboardView(): void;
  /** Loads with the first screen that shows offers. */
  loadBanners(): Promise<{
    readonly IncomeBanner: ComponentType<IncomeBannerProps>;
    readonly OfferBanners: ComponentType<OfferBannersProps>;
  }>;
}
export const IOfferBanners = token<IOfferBanners>('IOfferBanners');
