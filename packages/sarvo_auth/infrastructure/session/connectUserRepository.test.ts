/*
 * Tests the session through IIdentityRepository, with a whole app talking to one test back-end.
 * The back-end is started once and reset before each test, while signedIn() builds a new app with
 * a customer already signed in. The tests then look at results, at the flag loads the app recorded
 * and at the requests and grants the back-end counted.
 */
import { createSandbox } from 'sandbox';
import { IFeatureFlagInitService } from 'sarvo_shared_core';
import { ApiLockerToken } from 'tiro_api';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { IIdentityRepository } from '../../domain/session/IIdentityRepository.ts';
import { createSignedInApp, testCustomer } from '../../testing/createTestApp.ts';
import { TestBackEnd } from '../../testing/TestBackEnd.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
beforeEach(() => backEnd.reset());
afterAll(() => backEnd.stop());

async function signedIn() {
  const app = await createSignedInApp({ url: backEnd.url });
  return { ...app, identity: app.locator.get(IIdentityRepository) };
}

test('the first unlock loads the flags anew, and later ones leave them', async () => {
  const { identity, flagLoads } = await signedIn();
  // splice(0) also empties the list, so the last assertion sees only what the two unlocks loaded.
  expect(flagLoads.splice(0)).toEqual(['user', 'user']);
  const { id = '' } = (await identity.currentUser())._unsafeUnwrap();
  expect((await identity.unlockWithPasswordAndId(testCustomer.password, id)).isOk()).toBe(true);
  expect((await identity.unlockWithBiometric()).isOk()).toBe(true);
  expect(flagLoads).toEqual(['user']);
});

test('nobody waits long for new flags to sign in or to unlock the app', async () => {
  const { identity, locator } = await signedIn();
  const { id = '' } = (await identity.currentUser())._unsafeUnwrap();
  // A promise that never settles stands for a flag service that doesn't answer. Sign-in and first
  // unlock each give up on it after 2 seconds, so the test needs about 4 and gets a longer
  // timeout.
  vi.spyOn(locator.get(IFeatureFlagInitService), 'onUserChanged').mockReturnValue(new Promise(() => {}));
  expect((await identity.connectWithCredentials(testCustomer)).isOk()).toBe(true);
  expect((await identity.unlockWithPasswordAndId(testCustomer.password, id)).isOk()).toBe(true);
}, 15_000);

test('a sign-in is told of, and that of a guest is none', async () => {
  const { identity } = await signedIn();
  const heard: boolean[] = [];
  // Subscribed after signedIn(), whose own sign-in is therefore not heard.
  identity.authorizedStream.subscribe((isAuthorized) => heard.push(isAuthorized));
  await identity.connectAsAnonymous();
  expect(heard).toEqual([]);
  await identity.connectWithCredentials(testCustomer);
  expect(heard).toEqual([true]);
});

test('a refused fingerprint is told from a refused password, and nobody is signed out for it', async () => {
  const { identity } = await signedIn();
  // The sign-in on a second device comes first: after it, the back-end refuses the first one's
  // refresh token.
  await createSignedInApp({ url: backEnd.url, deviceId: 'phone-2' });
  expect((await identity.unlockWithBiometric())._unsafeUnwrapErr()).toMatchObject({
    case: 'unauthorized',
    authErrorResponse: { unlockedWithBiometric: true },
  });
  expect((await identity.currentUser())._unsafeUnwrap().username).toBe(testCustomer.username);
});

test('a token that is good is only replaced for new claims', async () => {
  const { identity, locator } = await signedIn();
  // The access token is still valid and no new claims are asked for, so neither call reaches the
  // token endpoint.
  await identity.refreshToken();
  await identity.refreshToken({ onlyIfInvalid: true });
  expect(await backEnd.grants('refresh_token')).toBe(0);
  await identity.refreshToken({ updateClaims: true });
  const [request] = (await backEnd.requests('/connect/token')).slice(-1);
  expect(Object.fromEntries(new URLSearchParams(request?.body))).toMatchObject({ update_claims: 'true' });
  // refreshToken sends no scope, unlike the biometric unlock.
  expect(request?.body).not.toContain('scope');

  // While somebody else renews it, there is nothing to do.
  locator.get(ApiLockerToken).block();
  // With the gate taken, the call reports success without a request, so the count below stays at
  // 1.
  expect((await identity.refreshToken({ updateClaims: true })).isOk()).toBe(true);
  expect(await backEnd.grants('refresh_token')).toBe(1);
});
