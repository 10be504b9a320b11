/*
 * Defines the failures a repository call can report, as cases that carry no data.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const RepaymentFailure = union('RepaymentFailure', {
  badRequest: () => ({}),
  notFound: () => ({}),
  internalServerError: () => ({}),
  unexpected: () => ({}),
});
export type RepaymentFailure = CaseOf<typeof RepaymentFailure>;
