/*
 * Drives the bloc through whole starts and sign-outs against a sandbox back-end and compares the
 * states it settles on. An app made with the `disk` of an earlier one stands for a restart on the
 * same device. The back-end is shared by the tests and reset before each, so none may rely on what
 * another left there.
 */
import { UserApi } from 'identityapi/user';
import { createSandbox } from 'sandbox';
import { BlocObserver } from 'sarvo_bloc';
import { InitializationException, ISarvoInitializationService } from 'sarvo_core';
import { IAppVersion, IFeatureFlagInitService } from 'sarvo_shared_core';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { IIdentityRepository } from '../domain/session/IIdentityRepository.ts';
import { createSignedInApp, createTestApp, decision } from '../testing/createTestApp.ts';
import { TestBackEnd } from '../testing/TestBackEnd.ts';
import { AuthBlocToken, AuthEvent } from './AuthBloc.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
beforeEach(() => backEnd.reset());
afterEach(() => void vi.restoreAllMocks());
afterAll(() => backEnd.stop());

type Options = Partial<Parameters<typeof createSignedInApp>[0]>;
const createApp = (options: Options = {}) => createTestApp({ url: backEnd.url, ...options });

const signedIn = (options: Options = {}) => createSignedInApp({ url: backEnd.url, ...options });

test.each([
  ['initializationFailed', new InitializationException()],
  // Whatever it was, nobody may wait at the splash screen for ever.
  ['initializationFailed', new Error('no such table')],
])('a start that fails leads to %s', async (redirect, error) => {
  const { locator } = createApp();
  // Registered after the app is made, so that this initialization is the one the start uses.
  locator.registerSingleton(ISarvoInitializationService, { initialize: () => Promise.reject(error) });
  expect((await decision(locator)).redirect).toBe(redirect);
});

test('a session that is refused while the app starts leads to one screen', async () => {
  const { disk } = await signedIn();
  // The same account signs in on a second device, which is what gets the session on the first disk
  // refused.
  await signedIn({ deviceId: 'phone-2' });
  const { locator } = createApp({ disk });
  // The call's own failure is swallowed, so the initialization succeeds and the start goes on to
  // check its state while the sign-out is under way.
  locator.registerSingleton(ISarvoInitializationService, {
    initialize: async () =>
      void (await locator
        .get(UserApi)
        .usersCurrentGet()
        .catch(() => {})),
  });
  const first = await decision(locator);
  // A second sign-out shows that the bloc has settled: the next state must carry its own reason,
  // not a remnant of the start.
  const next = await decision(locator, () =>
    locator.get(AuthBlocToken).add(AuthEvent.logout('userLogout', false)),
  );
  expect([first.logoutReason, next.logoutReason]).toEqual(['signedInOnOtherDevice', 'userLogout']);
});

// The signed-in customer would otherwise get the lock screen; the version check has to come before
// the session is looked at.
test('an app that is too old asks for an update, whoever is signed in', async () => {
  const { disk } = await signedIn();
  const { locator } = createApp({ disk });
  locator.registerSingleton(IAppVersion, { isForceUpdateNeeded: async () => true } as IAppVersion);
  expect((await decision(locator)).redirect).toBe('forceUpgrade');
});

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

// The first two rows sit just on either side of the limit. Without a threshold, or with one that
// is no number, even 1000 days lead to the lock screen.
test.each<[threshold: string | undefined, lastLogin: string, redirect: string]>([
  ['30', daysAgo(29.9), 'lockScreen'],
  ['30', daysAgo(30.1), 'mainScreen'],
  [undefined, daysAgo(1000), 'lockScreen'],
  ['soon', daysAgo(1000), 'lockScreen'],
])('with a threshold of %s days, a sign-in of %s opens %s', async (threshold, lastLogin, redirect) => {
  const { disk } = await signedIn();
  // Written after the sign-in, so that the restarted app finds this date.
  disk.values.set('lastLogin', lastLogin);
  // Without a threshold this is undefined, and spreading it adds no option.
  const flags = threshold && { flags: { 'inactivity.force.logout.threshold.days': threshold } };
  const state = await decision(createApp({ disk, ...flags }).locator);
  expect(state).toMatchObject({ redirect, redirectAfterLogout: false });
  expect(state.logoutReason).toBe(redirect === 'mainScreen' ? 'inactivityThresholdExceeded' : undefined);
});

// Only a deletion that didn't take place counts as failed, so a lost reply must not be reported as
// one.
test.each([
  ['is answered', { delay: 0 }, false],
  ['is refused', { status: 503 }, true],
  ['never reaches the back-end', { drop: 'request', times: 2 }, true],
  ['is done, though the reply gets lost', { drop: 'reply' }, false],
])('after a deletion that %s, the customer reads how it is', async (_, fault, hasDeletionFailed) => {
  const { locator } = await signedIn();
  await backEnd.control('POST faults', { path: '/users', method: 'DELETE', ...fault });
  const state = await decision(locator, () =>
    locator.get(AuthBlocToken).add(AuthEvent.logout('userDisabling', false)),
  );
  expect(state).toMatchObject({
    logoutReason: 'userDisabling',
    hasDeletionFailed,
    redirectAfterLogout: true,
    redirect: 'mainScreen',
  });
});

test('a sign-out that something breaks off still ends in a session that works', async () => {
  const onError = vi.spyOn(BlocObserver, 'onError').mockImplementation(() => {});
  const { locator } = await signedIn();
  // Breaks off the work inside the sign-out once; the anonymous session that follows must come
  // about all the same.
  vi.spyOn(locator.get(IFeatureFlagInitService), 'reset').mockRejectedValueOnce(new Error('no store'));
  const state = await decision(locator, () =>
    locator.get(AuthBlocToken).add(AuthEvent.logout('tokenExpired', true)),
  );
  expect(state).toMatchObject({ redirect: 'mainScreen', logoutReason: 'tokenExpired' });
  // A real call proves that the new session works, beyond what the state says.
  expect((await locator.get(UserApi).usersCurrentGet()).signOnState).toBe('anonymous');
  expect(onError).toHaveBeenCalledOnce();
});

test('an employee is known as one, also after the sign-out', async () => {
  const { locator } = await signedIn({ username: 'quynh.ta07' });
  expect(await locator.get(IIdentityRepository).isUserInsider()).toBe(true);
  const logout = () => locator.get(AuthBlocToken).add(AuthEvent.logout('userLogout', false));
  // The state has to remember this, since the customer is gone by the time it is emitted.
  expect((await decision(locator, logout)).wasPreviousUserInsider).toBe(true);
});
