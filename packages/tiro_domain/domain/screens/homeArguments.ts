import type { ScreenArguments } from 'sarvo_core';
import type { IncomeOfferBannerData, LoanOfferModel } from '../home/loanOffers.ts';

/** The main screen's tabs. */
export type TabItem = 'home' | 'loans' | 'promo' | 'communityDeals' | 'account';

export interface MainScreenArguments extends ScreenArguments {
  readonly tab?: TabItem;
  /** What the tab itself is opened with: `LoansScreenArguments` and its like. */
  readonly tabArguments?: object;
}

/** The offers that a link brought. */
export interface LoansScreenArguments {
  readonly incomeOffer?: IncomeOfferBannerData | undefined;
  readonly loanOffers: readonly LoanOfferModel[];
}

export interface LoanWizardArguments extends ScreenArguments {
  /** What the loan journey starts with. */
  readonly parameters?: Readonly<Record<string, string>> | undefined;
  readonly workflowPath?: string | undefined;
  /** Opened by a link for the customer's only open application. */
  readonly fromPendingAction: boolean;
}
