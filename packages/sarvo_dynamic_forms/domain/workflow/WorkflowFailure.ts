import { type CaseOf, union } from 'sarvo_bloc';
import type { WorkflowValidationErrorResponse } from './WorkflowValidationErrorResponse.ts';

export const WorkflowFailure = union('WorkflowFailure', {
  /** Refused, for a reason that has no case of its own. */
  unauthenticated: () => ({}),
  /** Somebody without an account tried to submit a step. Nothing was sent. */
  anonymous: () => ({}),
  /** The workflow has left the step. Its journey takes it up where it is now. */
  differentPhase: () => ({}),
  unexpected: () => ({}),
  /** No connection, or no answer in time. */
  networkIssue: () => ({}),
  /** The step to save values of is no more. */
  stateNotFound: () => ({}),
  noNextStep: () => ({}),
  /** This customer can't start this workflow. */
  initFailed: () => ({}),
  /** The back-end is busy. It may say when to come back. */
  retryAfter: (secondsToRetry?: number) => ({ secondsToRetry }),
  /** The values were refused; the step stays. */
  validationsError: (validationErrorResponse: WorkflowValidationErrorResponse) => ({
    validationErrorResponse,
  }),
});
export type WorkflowFailure = CaseOf<typeof WorkflowFailure>;
