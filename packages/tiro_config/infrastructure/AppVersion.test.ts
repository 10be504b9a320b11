/*
 * Checks the version comparison through the public methods of AppVersion, with stubs for the
 * platform and the flags. The helper hands out the subject behind the flags' changes, so a test
 * can announce new flags itself.
 */
import { ok } from 'neverthrow';
import { Subject } from 'rxjs';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { AppVersion } from './AppVersion.ts';

function appVersion(installed: string, minimum: string) {
  const changes = new Subject<void>();
  const flags: IFeatureFlagRepository = {
    changes,
    isEnabledCached: () => false,
    hasFeatureFlag: async () => ok(false),
    getFeatureFlagValue: async () => ok(minimum),
    fetchFeatureFlags: async () => ok(),
    updateTraits: async () => ok(),
    reset: async () => {},
  };
  const info = { appName: '', packageName: '', version: installed, buildNumber: '' };
  const platform = {
    getPackageInfo: async () => info,
    getUserAgent: async () => '',
    getDeviceId: async () => '',
  };
  return { changes, version: new AppVersion({ platform, flags, appStoreId: '1', googlePlayId: 'app' }) };
}

// Each row holds the installed version, the minimum and the expected answer. The rows cover
// numeric order (10 is above 9), missing parts on either side and a part that is no plain number.
test.each([
  ['3.10.0', '3.9.5', false],
  ['3.9', '3.9.1', true],
  ['3.9.1', '3.9.1', false],
  ['3.9.1', '3.9', false],
  ['4', '3.99.99', false],
  ['3.9.1-beta', '3.9.1', true],
])('version %s where %s is needed: update %s', async (installed, minimum, isNeeded) => {
  expect(await appVersion(installed, minimum).version.isForceUpdateNeeded()).toBe(isNeeded);
});

test('new flags bring a new answer', async () => {
  const { changes, version } = appVersion('1.0', '2.0');
  // Subscribing must come before changes.next(), as a Subject doesn't replay what it sent earlier.
  const answer = new Promise((resolve) => version.updates.subscribe(resolve));
  changes.next();
  expect(await answer).toBe(true);
});
