/*
 * Makes a feature flag repository for tests that answers from a plain record, along with a
 * function that swaps the record and tells subscribers.
 */
import { ok } from 'neverthrow';
import { Subject } from 'rxjs';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';

/** Flags with their values. `change` replaces them as a fetch does. */
export function testFlags(initial: Readonly<Record<string, string>> = {}) {
  let flags = initial;
  const changes = new Subject<void>();
  const repository: IFeatureFlagRepository = {
    changes,
    // Being in the record is what counts, not the value: { a: 'false' } makes "a" enabled.
    isEnabledCached: (key) => key in flags,
    hasFeatureFlag: async (key) => ok(key in flags),
    getFeatureFlagValue: async (key) => ok(flags[key] ?? ''),
    fetchFeatureFlags: async () => ok(undefined),
    updateTraits: async () => ok(undefined),
    reset: async () => {},
  };
  const change = (next: Readonly<Record<string, string>>) => {
    // Replaced before the signal, so that a subscriber who reads a flag on it gets the new value.
    flags = next;
    changes.next();
  };
  return { repository, change };
}
