import { type CaseOf, union } from 'sarvo_bloc';

export const SelfieFailure = union('SelfieFailure', {
  networkIssue: () => ({}),
  /** With what the back-end says to the customer, if anything. */
  refused: (message?: string) => ({ message }),
  unexpected: () => ({}),
});
export type SelfieFailure = CaseOf<typeof SelfieFailure>;
