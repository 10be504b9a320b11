import { token } from 'sarvo_core';

/** Asks the customer what they think. */
export interface IAppFeedback {
  /** The first finished journey that the customer has not rated yet. */
  getJourneyToComplete(): Promise<string | undefined>;
  showFeedback(journeyId: string): void;
  showGeneralFeedback(): void;
}
export const IAppFeedback = token<IAppFeedback>('IAppFeedback');
