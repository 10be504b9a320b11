export const workflowVersions = ['v1', 'v2'] as const;
type WorkflowVersion = (typeof workflowVersions)[number];

/** A loan that the customer can apply for, shown as a banner. */
export interface LoanOfferModel {
  /** Of the banner; the offer's own is `offerId`. */
  readonly id: string;
  /** The step at which the loan journey starts. */
  readonly journeyStartPoint: string;
  readonly workflowPath: string;
  readonly amount: number;
  readonly imageUrl: string;
  readonly offerImageUrl: string;
  readonly productDescription: string;
  readonly productTitle: string;
  readonly productType: string;
  readonly chips: readonly OfferChipData[];
  readonly descriptions: readonly OfferDescriptionData[];
  readonly steps: readonly OfferStepData[];
  readonly subtitleAmount: string;
  readonly subtitleBanner: string;
  readonly actionStatement: string;
  readonly offerId: string;
  readonly workflowVersion?: WorkflowVersion | undefined;
  readonly mandatoryOffer?: boolean | undefined;
  readonly isIncomeOccupationRequired: boolean;
  readonly minimumIncomeAmount: number;
  readonly occupationItems: readonly OccupationItemData[];
  /** Of offers built into the app: an image of the app, in place of `imageUrl`. */
  readonly assetImage?: string | undefined;
}

/** Invites the customer to enter an income and so start an application. */
export interface IncomeOfferBannerData {
  readonly id: string;
  readonly journeyStartPoint: string;
  readonly workflowPath?: string | undefined;
  readonly amount?: number | undefined;
  readonly offerImageUrl: string;
  /** "{{amount}}" in it stands for the amount. */
  readonly subtitleAmount: string;
  readonly scoringDescription: string;
  readonly userInputDescription: string;
  readonly offerId: string;
  readonly workflowVersion?: WorkflowVersion | undefined;
}

interface OfferChipData {
  readonly title: string;
  readonly imageUrl: string;
}

interface OfferDescriptionData {
  readonly title: string;
  readonly description: string;
  readonly imageUrl: string;
}

interface OfferStepData {
  readonly title: string;
  readonly description: string;
  readonly imageUrl: string;
}

interface OccupationItemData {
  readonly name: string;
  readonly code: string;
  readonly imageUrl: string;
}
