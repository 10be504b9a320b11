/*
 * Defines the failures that the repositories hand back within a Result, each as a constructor and
 * a type of the same name.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const DataScoreFailure = union('DataScoreFailure', {
  internalServerError: () => ({}),
  unexpected: () => ({}),
});
export type DataScoreFailure = CaseOf<typeof DataScoreFailure>;

export const CredolabFailure = union('CredolabFailure', {
  /** Nothing is to be collected. */
  notFound: () => ({}),
  internalServerError: () => ({}),
  unexpected: () => ({}),
});
export type CredolabFailure = CaseOf<typeof CredolabFailure>;
