import type { ScreenArguments } from 'sarvo_core';

/** Where the customer is asked: after a sign-in, or in an application for a loan. */
export type DatascoreRequestType = 'homepage' | 'firstBOD';

/** For the consent to how the lender judges applications. The screen closes with true. */
export interface DataScoreArguments extends ScreenArguments {
  /** The occasion, which decides what is collected. */
  readonly eventCode: 'REGULAR' | 'ON_JOURNEY';
  readonly requestType: DatascoreRequestType;
  /** What the customer applies for. */
  readonly productCode?: string | undefined;
}
