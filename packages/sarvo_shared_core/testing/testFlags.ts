/*
 * Builds an in-memory flag repository together with the means to change its flags midway through a
 * test. The repository's readers look into one shared variable at the time of the call, so after
 * `change` they answer from the new set.
 */
import { err, ok } from 'neverthrow';
import { Subject } from 'rxjs';
import { FeatureFlagFailure } from '../domain/FeatureFlagFailure.ts';
import type { FeatureFlagKey } from '../domain/FeatureFlags.ts';
import type { IFeatureFlagRepository } from '../domain/IFeatureFlagRepository.ts';

/** Those that are on. Not all have a value. */
export type TestFlags = { readonly [Key in FeatureFlagKey]?: string };

/** Feature flags for tests. `change` replaces them as a fetch does. */
export function testFlags(initial: TestFlags = {}) {
  let flags = initial;
  const changes = new Subject<void>();
  const repository: IFeatureFlagRepository = {
    changes,
    // Presence of the key decides, not its value: a flag given as undefined is on, yet asking for
    // its value yields 'notFound'.
    isEnabledCached: (key) => key in flags,
    hasFeatureFlag: async (key) => ok(key in flags),
    getFeatureFlagValue: async (key) => {
      const value = flags[key];
      return value === undefined ? err(FeatureFlagFailure.error('notFound')) : ok(value);
    },
    fetchFeatureFlags: async () => ok(undefined),
    updateTraits: async () => ok(undefined),
    reset: async () => {},
  };
  const change = (next: TestFlags) => {
    // Must come before the signal, since listeners read the flags again as soon as it fires.
    flags = next;
    changes.next();
  };
  return { repository, change };
}
