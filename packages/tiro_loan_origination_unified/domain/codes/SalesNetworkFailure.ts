/*
 * Tells a network failure from an unexpected one when checking a code.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const SalesNetworkFailure = union('SalesNetworkFailure', {
  networkIssue: () => ({}),
  unexpected: () => ({}),
});
export type SalesNetworkFailure = CaseOf<typeof SalesNetworkFailure>;
