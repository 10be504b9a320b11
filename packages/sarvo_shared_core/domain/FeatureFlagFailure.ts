import { type CaseOf, union } from 'sarvo_bloc';

export const FeatureFlagFailure = union('FeatureFlagFailure', {
  unexpected: (message: string) => ({ message }),
  /** What the flag service's client reported. */
  error: (type: string) => ({ type }),
});
export type FeatureFlagFailure = CaseOf<typeof FeatureFlagFailure>;
