import { err, ok } from 'neverthrow';
import { Subject } from 'rxjs';
import { FeatureFlagFailure, type IFeatureFlagRepository } from 'sarvo_shared_core';

/** Flags by key; a text is also the flag's value. `changes` is for the test to send. */
export function featureFlags(flags: Record<string, boolean | string>) {
  const changes = new Subject<void>();
  const repository: IFeatureFlagRepository = {
    changes,
    isEnabledCached: (key) => Boolean(flags[key]),
    hasFeatureFlag: async (key) => ok(Boolean(flags[key])),
    getFeatureFlagValue: async (key) => {
      const value = flags[key];
      return typeof value === 'string' ? ok(value) : err(FeatureFlagFailure.unexpected('not found'));
    },
    fetchFeatureFlags: async () => ok(undefined),
    updateTraits: async () => ok(undefined),
    reset: async () => undefined,
  };
  return { changes, repository };
}
