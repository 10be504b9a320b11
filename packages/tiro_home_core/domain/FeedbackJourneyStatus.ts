import { type DateTime, epochMilliseconds } from 'sarvo_shared_core';

/** What became of asking one customer for their opinion on one journey. */
export interface UserFeedbackJourneyStatus {
  readonly journeyId: string | undefined;
  /** How often the customer put it off. */
  readonly attempt: number | undefined;
  readonly postponedWhen: DateTime | undefined;
  readonly isComplete: boolean | undefined;
}

const hour = 60 * 60 * 1000;
/** How long to leave a customer alone who put it off once, or twice. After the third time it is for good. */
const pauses: Partial<Record<number, number>> = { 1: hour, 2: 24 * hour };

export function mayAskAgain({ isComplete, attempt = 0, postponedWhen }: UserFeedbackJourneyStatus): boolean {
  const pause = pauses[attempt];
  if (isComplete || pause === undefined || postponedWhen === undefined) return false;
  return Date.now() > epochMilliseconds(postponedWhen) + pause;
}
