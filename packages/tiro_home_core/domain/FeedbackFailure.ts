/*
 * Names the one way in which a request about feedback fails.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const FeedbackFailure = union('FeedbackFailure', { unexpected: () => ({}) });
export type FeedbackFailure = CaseOf<typeof FeedbackFailure>;
