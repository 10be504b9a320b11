import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import type { FeedbackCategory } from 'tiro_domain';

export const FeedbackFailure = union('FeedbackFailure', { unexpected: () => ({}) });
export type FeedbackFailure = CaseOf<typeof FeedbackFailure>;

type Answer<T> = Promise<Result<T, FeedbackFailure>>;

interface Opinion {
  readonly categoryIds: readonly string[];
  readonly text: string | undefined;
}

export interface IFeedbackRepository {
  sendPositiveFeedback(): Answer<void>;
  sendNegativeFeedback(opinion: Opinion): Answer<void>;
  /** Of a journey, with 1 to 5 points. */
  sendFeedback(opinion: Opinion & { readonly journeyId: string; readonly rating: number }): Answer<void>;
  /** What customers may name as the reason for their rating. */
  getFeedbackCategories(journeyId: string): Answer<readonly FeedbackCategory[]>;
  /** Whether the customer has rated the journey already. */
  feedbackExist(journeyId: string): Answer<boolean>;
}
