import { type CaseOf, union } from 'sarvo_bloc';

export const BiometricsFailure = union('BiometricsFailure', {
  networkIssue: () => ({}),
  badRequest: () => ({}),
  /** With what the back-end says to the customer, if anything. */
  messageError: (code?: string, message?: string) => ({ code, message }),
  /** The back-end can't answer now. It says nothing of what was sent. */
  unavailable: () => ({}),
  unexpected: () => ({}),
});
export type BiometricsFailure = CaseOf<typeof BiometricsFailure>;
