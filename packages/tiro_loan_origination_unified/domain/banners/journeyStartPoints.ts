/** What analytics call the offer. */
export type OfferKind = 'product' | 'anonymous' | 'prospect' | 'bnpl';

/** Where a tap on an offer leads. */
export type OfferTarget = 'productDisplay' | 'income' | 'signUp' | 'prospect' | 'bnplPage' | 'introduction';

interface StartPoint {
  readonly kind?: OfferKind;
  readonly target: OfferTarget;
}

const product = { kind: 'product', target: 'productDisplay' } as const;

/** The steps at which the loan journey of an offer can start. */
const startPoints: Readonly<Record<string, StartPoint>> = {
  EXIST_SCORING: product,
  EXIST_SCORING_OTP: product,
  EXIST_SCORING_IN: { target: 'income' },
  SHORT_APPL_CREATION: product,
  REG_DEDUP_BLOCK: { kind: 'anonymous', target: 'signUp' },
  DEDUP_BLOCK: { kind: 'prospect', target: 'prospect' },
  POS_APPL_CREATION: product,
  LONG_APPL_CREATION: product,
  TSA_APPL_CREATION: product,
  POS_LONG_APPL_CREATION_WOCALC: product,
  WELCOME_PAGE: product,
  BNPL_OFFER_HARDCODED_BANNER: { kind: 'bnpl', target: 'bnplPage' },
  BE_APPL_CREATION: product,
  PRODUCT_INTRO: { target: 'introduction' },
};

/** None for one that this version of the app does not know. */
export const startPointOf = (journeyStartPoint: string): StartPoint | undefined =>
  Object.hasOwn(startPoints, journeyStartPoint) ? startPoints[journeyStartPoint] : undefined;
