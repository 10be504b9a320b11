import { type CaseOf, union } from 'sarvo_bloc';

export const SelfieFailure = union('SelfieFailure', {
  networkIssue: () => ({}),
  /** With what the back-end says to the customer, if anything. `code`: its reason. */
  refused: (message?: string, code?: string) => ({ message, code }),
  unexpected: () => ({}),
});
export type SelfieFailure = CaseOf<typeof SelfieFailure>;
