/*
 * Runs the init service against a stub repository that notes its calls in one list. Traits,
 * fetches and resets share that list, so comparing it checks their order as well as their content.
 */
import { err, ok } from 'neverthrow';
import { NEVER } from 'rxjs';
import { FeatureFlagFailure, type IFeatureFlagRepository } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { FeatureFlagInitService } from './FeatureFlagInitService.ts';

test('a new customer is described before their flags are fetched, which does not depend on it', async () => {
  const calls: unknown[] = [];
  const repository: IFeatureFlagRepository = {
    changes: NEVER,
    isEnabledCached: () => false,
    hasFeatureFlag: async () => ok(false),
    getFeatureFlagValue: async () => ok(''),
    // Fails on purpose: the "fetch" expected right after the traits shows that onUserChanged goes
    // on regardless.
    updateTraits: async (traits) => {
      calls.push(traits);
      return err(FeatureFlagFailure.unexpected('offline'));
    },
    fetchFeatureFlags: async () => ok(void calls.push('fetch')),
    reset: async () => void calls.push('reset'),
  };
  const service = new FeatureFlagInitService({
    repository,
    load: async () => {},
    platform: {
      getPackageInfo: async () => ({ appName: '', packageName: '', version: '1.2.3', buildNumber: '' }),
      getUserAgent: async () => '',
      getDeviceId: async () => '',
    },
    currentUser: {
      // Comes out as registered "false", because the trait is the opposite of anonymous, and as a
      // string like the other traits.
      isCurrentUserAnonymous: async () => true,
      isInsider: async () => true,
    },
  });
  service.init('TIRO');
  await service.onUserChanged();
  // Adds "reset" and "fetch" but no second set of traits.
  await service.reset();
  expect(calls).toEqual([
    { registered: 'false', insider: 'true', app: 'TIRO', platform: 'web', debug: 'false', version: '1.2.3' },
    'fetch',
    'reset',
    'fetch',
  ]);
});
