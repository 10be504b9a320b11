/*
 * Drives UserAuthorizationRepository through a sign-in and a sign-out, with Subjects in place of
 * the real streams. Each emission starts asynchronous handlers, so settled() has to run before the
 * expectations look at the mocks.
 */
import { ok } from 'neverthrow';
import { Subject } from 'rxjs';
import type { IIdentityRepository } from 'sarvo_auth';
import type { CurrentUser, ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { settled } from 'sarvo_shared_core/testing';
import { vietnam } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import { UserAuthorizationRepository } from './UserAuthorizationRepository.ts';

const { environmentConfigSeed } = vietnam;

test('analytics and crash reports know who uses the app, and the rules load at the sign-in', async () => {
  const authorized = new Subject<boolean>();
  // Neither this stream nor the flag changes emit in the first half, so the one setUser call there
  // comes from the authorization stream alone.
  const users = new Subject<CurrentUser | undefined>();
  const changes = new Subject<void>();
  const setUser = vi.fn();
  const crashReports = { updateUserIdentifier: vi.fn(), updateGaClientId: vi.fn() };
  const updateGaClientId = vi.fn(async () => {});
  const getEnvironmentConfig = vi.fn(async () => ok(environmentConfigSeed));
  // The getCurrentUser stub reads this variable at each call, so a later assignment changes what
  // the repository sees.
  let user: CurrentUser | undefined = { id: 'u1', accessLevel: 'Insider', phoneNumber: '09' };
  // The casts let the stubs hold just the members that this scenario uses. A repository that
  // starts to call another one needs it added here.
  new UserAuthorizationRepository({
    identity: {
      authorizedStream: authorized,
      streamIdentity: () => users,
      isExistingUser: async () => true,
      userCuid: async () => '42',
    } as Partial<IIdentityRepository> as IIdentityRepository,
    currentUser: {
      getCurrentUser: async () => user,
    } as Partial<ICurrentUserRepository> as ICurrentUserRepository,
    environment: { config: environmentConfigSeed, getEnvironmentConfig },
    flags: { changes } as Partial<IFeatureFlagRepository> as IFeatureFlagRepository,
    crashReports,
    analytics: { setUser },
    profile: { getGaClientId: async () => 'ga1', updateGaClientId },
  }).init();

  authorized.next(true);
  await settled();
  const customer = { isExistingUser: true, isInsider: true, userId: 'u1', cuid: '42', phoneNumber: '09' };
  expect(setUser.mock.calls).toEqual([[customer]]);
  expect(crashReports.updateUserIdentifier).toHaveBeenCalledWith('u1');
  for (const tell of [crashReports.updateGaClientId, updateGaClientId])
    expect(tell).toHaveBeenCalledWith('ga1');
  expect(getEnvironmentConfig).toHaveBeenCalledOnce();

  // Has to come before the emissions, whose handlers read the current user again.
  user = undefined;
  authorized.next(false);
  changes.next();
  users.next(undefined);
  await settled();
  // Leaves out the call from the sign-in. The three emissions above, one for each stream, each
  // report an empty user once.
  expect(setUser.mock.calls.slice(1)).toEqual(
    new Array(3).fill([{ isExistingUser: false, isInsider: false, userId: '' }]),
  );
  // Still one call, since an emission of false loads nothing.
  expect(getEnvironmentConfig).toHaveBeenCalledOnce();
});
