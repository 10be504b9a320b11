/*
 * Runs whole apps against a test back-end to check how a session starts, renews its tokens,
 * survives trouble and ends. One back-end serves the file and is reset before each test, so counts
 * of grants and requests belong to a single test. Tests set faults for a path, act through the
 * app's repositories or its `AuthBloc`, then look at the answers, the stored tokens and what
 * reached the back-end. Two apps with the same `disk` stand for a restart or for two tabs. To make
 * two things overlap, several tests delay a reply and act once the request has arrived.
 */
import { inspect } from 'node:util';
import { ChangePhoneNumberApi } from 'identityapi/changePhone';
import { UserApi } from 'identityapi/user';
import { IFileSystemService } from 'kub_platform';
import { asText, KubStorageProvider, StorageInstance } from 'kub_storage';
import { createSandbox } from 'sandbox';
import { HttpError } from 'sarvo_http';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { AuthBlocToken, AuthEvent } from '../../application/AuthBloc.ts';
import { IIdentityRepository } from '../../domain/session/IIdentityRepository.ts';
import { ITokenManager } from '../../domain/session/ITokenManager.ts';
import { createSignedInApp, createTestApp, decision, testCustomer } from '../../testing/createTestApp.ts';
import { TestBackEnd } from '../../testing/TestBackEnd.ts';
import { IdentityStorageToken } from './IdentityStorage.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
beforeEach(() => backEnd.reset());
afterAll(() => backEnd.stop());

const { username } = testCustomer;
type App = ReturnType<typeof createTestApp>;

const identityOf = ({ locator }: App) => locator.get(IIdentityRepository);
const isAnonymous = ({ locator }: App) => locator.get(ICurrentUserRepository).isCurrentUserAnonymous();

/**
 * The options come after the url, so a test can replace any default, for example the device id or
 * the timeout.
 */
const signedIn = (options: Partial<Parameters<typeof createTestApp>[0]> = {}) =>
  createSignedInApp({ url: backEnd.url, ...options });

/** So many calls at once. Gives each one's answer: the user name, or what it failed for. */
async function call({ locator }: App, times = 1): Promise<readonly unknown[]> {
  // Failures become values here, so one refused call does not make `Promise.all` reject and hide
  // the other answers.
  const one = async () => {
    try {
      // A guest has no user name, so `undefined` in an expected list means that the call succeeded
      // for an anonymous session.
      return (await locator.get(UserApi).usersCurrentGet()).username;
    } catch (error) {
      // An HTTP failure without a status gives its kind instead. Other errors come back whole and
      // so fail a comparison with a name or a status.
      return error instanceof HttpError ? (error.status ?? error.kind) : error;
    }
  };
  return Promise.all(Array.from({ length: times }, one));
}

/** Waits until the back-end has all calls that a fault was set for. */
const haveArrived = () =>
  vi.waitUntil(async () => ((await backEnd.control('GET faults')) as readonly object[]).length === 0);

const times = (count: number, answer: unknown) => Array.from({ length: count }, () => answer);

describe('a session outlives', () => {
  test('its token: 50 calls at once lead to one refresh and 50 answers', async () => {
    const app = await signedIn();
    await backEnd.expireTokens();
    expect(await call(app, 50)).toEqual(times(50, username));
    expect(await backEnd.grants('refresh_token')).toBe(1);
  });

  test('a restart', async () => {
    const { disk } = await signedIn();
    // The second app gets the first one's disk, and with it the session that was stored there. It
    // starts at the lock screen, yet its calls still go out for the customer.
    const later = createTestApp({ url: backEnd.url, disk });
    expect((await decision(later.locator)).redirect).toBe('lockScreen');
    expect(await call(later)).toEqual([username]);
  });

  test.each<[string, object]>([
    ['out of reach', { drop: 'request' }],
    ['silent', { delay: 3100 }],
    ['in trouble', { status: 503 }],
    ['refusing everybody for a while', { status: 429 }],
    ['behind a proxy that refuses in its place', { status: 400, page: true }],
  ])('an identity service that is %s', { timeout: 20_000 }, async (_, fault) => {
    // The timeout of 3000 ms lies just below the 3100 ms delay of the silent case, so that reply
    // comes too late.
    const app = await signedIn({ timeout: 3000 });
    await backEnd.expireTokens();
    // The fault is set for 99 requests so that repeated attempts at a refresh run into it as well.
    await backEnd.control('POST faults', { path: '/connect/token', times: 99, ...fault });
    // The calls fail with 401, but the customer stays signed in: a service in trouble has not said
    // that the session is over. The proxy's 400 belongs here too, because its body is a page and
    // not the service's own answer.
    expect(await call(app, 50)).toEqual(times(50, 401));
    expect(await isAnonymous(app)).toBe(false);

    await backEnd.control('DELETE faults');
    expect(await call(app, 50)).toEqual(times(50, username));
    // Shows that no logout was decided on along the way, which the answers alone would not tell.
    expect(app.locator.get(AuthBlocToken).state.redirectAfterLogout).toBe(false);
  });

  test('a refresh whose answer is lost', async () => {
    const app = await signedIn();
    await backEnd.expireTokens();
    // The request gets through and only its reply is lost, so the app still holds the old refresh
    // token while the service has already handled it. The first call fails, and the next one has
    // to recover with that old token.
    await backEnd.control('POST faults', { path: '/connect/token', drop: 'reply' });
    expect(await call(app)).toEqual([401]);
    expect(await call(app)).toEqual([username]);
  });

  test('a device that can store nothing', async () => {
    const app = await signedIn();
    app.disk.isFull = true;
    // The second round has to work with the tokens that the first refresh brought, although the
    // disk took none of them.
    for (let round = 0; round < 2; round++) {
      await backEnd.expireTokens();
      expect(await call(app, 5)).toEqual(times(5, username));
    }
    // With room on the disk again, the next refresh has to store its tokens. The new app on the
    // same disk proves it, since it can know the session from there only.
    app.disk.isFull = false;
    await backEnd.expireTokens();
    await call(app);
    expect(await call(createTestApp({ url: backEnd.url, disk: app.disk }))).toEqual([username]);
  });

  test('a lock, an unlock and a sign-out on a device that can store nothing', async () => {
    const app = await signedIn();
    const identity = identityOf(app);
    const locked: boolean[] = [];
    identity.appLockedStream().subscribe((isLocked) => void locked.push(isLocked));
    app.disk.isFull = true;
    await identity.setAppLocked(true);
    const { id = '' } = (await identity.currentUser())._unsafeUnwrap();
    (await identity.unlockWithPasswordAndId(testCustomer.password, id))._unsafeUnwrap();
    await identity.setAppLocked(false);
    // The stream gives `false` on subscribing, `true` for the lock and a single `false` for the
    // unlock and the `setAppLocked(false)` after it together.
    expect([locked, await call(app)]).toEqual([[false, true, false], [username]]);
    await identity.resetUser();
    expect(await isAnonymous(app)).toBe(true);
    // The disk is still full here, so signing in again must not depend on a successful write
    // either.
    (await identity.connectWithCredentials(testCustomer))._unsafeUnwrap();
    expect(await call(app)).toEqual([username]);
  });

  test('a lock whose record was deleted with other tools', async () => {
    const app = await signedIn();
    const identity = identityOf(app);
    const locked: boolean[] = [];
    identity.appLockedStream().subscribe((isLocked) => void locked.push(isLocked));
    await identity.setAppLocked(true);
    // Deletes the record behind the storage's back. The app must stay locked all the same, and the
    // sign-out must still tell the stream that the lock is gone.
    await app.locator.get(KubStorageProvider, StorageInstance.secure).delete('appLocked');
    expect(await app.locator.get(IdentityStorageToken).isAppLocked()).toBe(true);
    (await identity.userLogout('userLogout'))._unsafeUnwrap();
    expect(locked).toEqual([false, true, false]);
  });

  // The last column tells whose access token is expected afterwards. A reply without a refresh
  // token is a success that keeps the old one, and a reply without an access token is a failure
  // that changes neither.
  test.each([
    ['without a refresh token', { access_token: 'new', token_type: 'Bearer' }, 'new'],
    ['without an access token', { refresh_token: 'new', token_type: 'Bearer' }, 'old'],
  ])('a refresh that is answered %s', async (_, body, expected) => {
    const app = await signedIn();
    const tokens = () => app.locator.get(ITokenManager).getTokens();
    const old = await tokens();
    await backEnd.control('POST faults', { path: '/connect/token', status: 200, body });
    const outcome = await identityOf(app).refreshToken({ updateClaims: true });
    expect(outcome.isOk()).toBe(expected === 'new');
    expect(await tokens()).toMatchObject({
      accessToken: expected === 'new' ? 'new' : old?.accessToken,
      refreshToken: old?.refreshToken,
    });
  });

  test('another tab that renewed its tokens, before or at the same time', async () => {
    const one = await signedIn();
    const other = createTestApp({ url: backEnd.url, disk: one.disk });
    // Lets the second tab finish its start first, so that it already knows the session when the
    // tokens expire.
    await decision(other.locator);
    await backEnd.expireTokens();
    // Both tabs make 25 calls at once, and the 50 of them may cost one refresh in total. Two
    // refreshes would use the same refresh token twice.
    expect(await Promise.all([call(one, 25), call(other, 25)])).toEqual(times(2, times(25, username)));
    expect(await backEnd.grants('refresh_token')).toBe(1);

    await backEnd.expireTokens();
    await call(one);
    // By now the identity service would take the older refresh token for a stolen one.
    expect(await call(other, 25)).toEqual(times(25, username));
    // The count runs through the whole test: one refresh from the first half and one by the first
    // tab just now. The second tab adds none, because it has to pick up the tokens that the first
    // one stored.
    expect(await backEnd.grants('refresh_token')).toBe(2);
  });

  test('another tab that found nobody just before', async () => {
    const one = createTestApp({ url: backEnd.url });
    const other = createTestApp({ url: backEnd.url, disk: one.disk });
    const signingIn = identityOf(one).connectWithCredentials(testCustomer);
    // The second tab begins a guest session while the first is signing in. Whichever finishes
    // last, the disk must end up with the customer, which a third app then reads from it.
    await Promise.all([signingIn, identityOf(other).connectAsAnonymous()]);
    expect(await call(createTestApp({ url: backEnd.url, disk: one.disk }))).toEqual([username]);
  });

  test('a token that the app renews by itself at the same time', async () => {
    const app = await signedIn();
    await backEnd.expireTokens();
    // Not awaited, so that the five calls come while this refresh is under way and have to share
    // its result instead of starting their own.
    const renewed = identityOf(app).refreshToken({ updateClaims: true });
    expect(await call(app, 5)).toEqual(times(5, username));
    expect((await renewed).isOk()).toBe(true);
    expect(await backEnd.grants('refresh_token')).toBe(1);
  });

  test('an unlock by fingerprint while a token is renewed', async () => {
    const app = await signedIn();
    await backEnd.expireTokens();
    // An unlock and a refresh both bring new tokens. The call after them shows that the pair which
    // was kept still works.
    const [answers, unlocked] = await Promise.all([call(app, 5), identityOf(app).unlockWithBiometric()]);
    expect(answers).toEqual(times(5, username));
    expect(unlocked.isOk()).toBe(true);
    expect(await call(app)).toEqual([username]);
  });

  test('a call that the back-end refuses whatever its token', async () => {
    const app = await signedIn();
    // The refusal does not depend on the token, so a new one cannot help. One refresh is tried for
    // all five calls, then the 401 is handed on, and the session stays.
    await backEnd.control('POST faults', { path: '/users/current', times: 99, status: 401 });
    expect(await call(app, 5)).toEqual(times(5, 401));
    expect(await backEnd.grants('refresh_token')).toBe(1);
    expect(await isAnonymous(app)).toBe(false);
  });

  test('a locked app: what it may not see is neither used nor lost', async () => {
    const app = await signedIn();
    await identityOf(app).setAppLocked(true);
    // The answer of this endpoint depends on who asks: 'login' without a token and
    // 'setPhoneNumber' with the customer's. It thus shows whether a token went along.
    const start = () => app.locator.get(ChangePhoneNumberApi).v2UsersChangePhoneNumberSessionPost();
    expect((await start()).result).toBe('login');
    // Missing tokens on a locked app must not be mistaken for expired ones, so nothing is renewed.
    expect(await backEnd.grants('refresh_token')).toBe(0);
    await identityOf(app).setAppLocked(false);
    expect((await start()).result).toBe('setPhoneNumber');
  });
});

describe('the identity service ends a session', () => {
  test('that began anew on another device: once, however many calls find out', async () => {
    const app = await signedIn();
    // The same customer signs in with another device id, which ends the first app's session at the
    // service.
    await signedIn({ deviceId: 'phone-2' });
    // The calls are not awaited, since the test waits for the decision that they lead to.
    const state = await decision(app.locator, () => void call(app, 50));
    expect(state).toMatchObject({
      redirect: 'mainScreen',
      redirectAfterLogout: true,
      logoutReason: 'signedInOnOtherDevice',
    });
    expect(await isAnonymous(app)).toBe(true);
    expect(await call(app)).toEqual([undefined]);
    // The 50 calls find out together, but one refresh is enough to learn that the session is over.
    expect(await backEnd.grants('refresh_token')).toBe(1);
  });

  // A 400 in the service's own form ends the session, unlike the proxy's page further up. Without
  // a known error in the body, the reason falls back to 'tokenExpired'.
  test.each([
    ['phoneUpdated', { error: 'phone_updated' }],
    ['tokenExpired', { error: 'invalid_grant' }],
    ['tokenExpired', undefined],
  ])('with the reason %s for %o', async (logoutReason, body) => {
    const app = await signedIn();
    await backEnd.expireTokens();
    await backEnd.control('POST faults', { path: '/connect/token', status: 400, body });
    const state = await decision(app.locator, () => void call(app));
    expect(state.logoutReason).toBe(logoutReason);
    expect(await call(app)).toEqual([undefined]);
  });
});

describe('a sign-out', () => {
  test('holds, even when a refresh ends after it', async () => {
    const app = await signedIn();
    await backEnd.expireTokens();
    await backEnd.control('POST faults', { path: '/connect/token', delay: 300 });
    const late = call(app);
    await haveArrived();
    // The sign-out falls between the arrival of the refresh and its delayed reply. That reply
    // still carries valid tokens, which must not be stored any more.
    await identityOf(app).resetUser();
    expect(await late).toEqual([401]);
    expect(await app.locator.get(ITokenManager).getTokens()).toBeUndefined();
  });

  test('leaves nothing of the last customer to the next, neither late answers nor calls sent again', async () => {
    const app = await signedIn();
    const users = app.locator.get(UserApi);
    await backEnd.control('POST faults', { path: '/users/current', delay: 1000 });
    // A 401 normally leads to a refresh and a second try. Here it arrives when somebody else is
    // signed in, so a second try would change the next customer's setting.
    await backEnd.control('POST faults', { path: '/tiro/users/biometric', delay: 1000, status: 401 });
    const late = [users.usersCurrentGet(), users.tiroUsersBiometricPost({ body: { enabled: true } })];
    await haveArrived();
    await identityOf(app).resetUser();
    (
      await identityOf(app).connectWithCredentials({ ...testCustomer, username: 'quynh.ta07' })
    )._unsafeUnwrap();
    const cancelled = { status: 'rejected', reason: { kind: 'cancel' } };
    expect(await Promise.allSettled(late)).toMatchObject([cancelled, cancelled]);
    // One request means that the late 401 was not answered with a repeat.
    expect(await backEnd.requests('/tiro/users/biometric')).toHaveLength(1);
  });

  test.each(['this release', 'an earlier one'])(
    'that nobody asked for leaves what the device keeps to its customer, and to nobody else: signed in with %s',
    async (release) => {
      const app = await signedIn();
      // Without this record the storage looks as an earlier release left it: there are entries,
      // but nothing says whose they are.
      if (release !== 'this release')
        await app.locator.get(KubStorageProvider, StorageInstance.secure).delete('entriesOwner');
      const store = app.locator.get(KubStorageProvider);
      const signInAgain = async (username: string) => {
        // `resetUser` ends the session without the customer's wish, in contrast to `userLogout`,
        // which empties the device.
        await identityOf(app).resetUser();
        await identityOf(app).connectAsAnonymous();
        (await identityOf(app).connectWithCredentials({ ...testCustomer, username }))._unsafeUnwrap();
        return store.get('way to pay', asText);
      };
      await store.insert('way to pay', 'wallet');
      if (release === 'this release') expect(await signInAgain(username)).toBe('wallet');
      // Another customer finds nothing in either case. With no owner on record, the entry must not
      // be handed over on a guess.
      expect(await signInAgain('quynh.ta07')).toBeNull();
    },
  );

  test('that the customer asks for leaves nothing on the device, and the next one finds none of it', async () => {
    const app = await signedIn();
    const store = app.locator.get(KubStorageProvider);
    const emptyFiles = vi.spyOn(app.locator.get(IFileSystemService), 'clearTempFolder');
    await store.insert('way to pay', 'wallet');
    (await identityOf(app).userLogout('userLogout'))._unsafeUnwrap();
    expect(await store.get('way to pay', asText)).toBeNull();
    expect(emptyFiles).toHaveBeenCalled();
  });

  test('holds, even when the customer had just unlocked the app', async () => {
    const app = await signedIn();
    const { id = '' } = (await identityOf(app).currentUser())._unsafeUnwrap();
    await backEnd.control('POST faults', { path: '/connect/token', delay: 300 });
    // The unlock asks for new tokens with the password. Its late success must not bring back the
    // customer who was signed out meanwhile, so it has to end as an error.
    const unlocked = identityOf(app).unlockWithPasswordAndId(testCustomer.password, id);
    await haveArrived();
    await identityOf(app).resetUser();
    expect((await unlocked).isErr()).toBe(true);
    expect(await app.locator.get(ITokenManager).getTokens()).toBeUndefined();
    expect((await identityOf(app).currentUser()).isErr()).toBe(true);
  });

  test('reaches the identity service, and works without it', async () => {
    const app = await signedIn();
    const signOut = () =>
      decision(app.locator, () => app.locator.get(AuthBlocToken).add(AuthEvent.logout('userLogout', false)));
    await signOut();
    const [told] = await backEnd.requests('/users/logout');
    expect(JSON.parse(told?.body ?? '')).toEqual({ reason: 'userLogout', deviceId: 'phone-1' });

    (await identityOf(app).connectWithCredentials(testCustomer))._unsafeUnwrap();
    // Every path is cut off now, so the service cannot be told. The sign-out must reach the
    // sign-in screen with the same reason all the same.
    await backEnd.control('POST faults', { path: '*', times: 99, drop: 'request' });
    expect(await signOut()).toMatchObject({ redirect: 'signInScreen', logoutReason: 'userLogout' });
    // Back online, the next call gets itself a session.
    await backEnd.control('DELETE faults');
    expect(await call(app, 5)).toEqual(times(5, undefined));
  });
});

test('who is signed in by an answer that comes hours later has to prove that they are still there', async () => {
  const app = createTestApp({ url: backEnd.url });
  await decision(app.locator);
  await backEnd.control('POST faults', { path: '/connect/token', delay: 300 });
  const signingIn = identityOf(app).connectWithCredentials(testCustomer);
  await haveArrived();
  // The clock jumps three hours ahead while the reply is on its way, so the sign-in seems to have
  // been asked for long ago. The jump has to wait for the request's arrival, or the sign-in would
  // begin with the later time.
  const later = Date.now() + 3 * 60 * 60_000;
  const clock = vi.spyOn(Date, 'now').mockReturnValue(later);
  (await signingIn)._unsafeUnwrap();
  clock.mockRestore();
  expect(await app.locator.get(IdentityStorageToken).isAppLocked()).toBe(true);
});

test('an app that starts offline works once it is online', async () => {
  await backEnd.control('POST faults', { path: '/connect/token', drop: 'request' });
  const app = createTestApp({ url: backEnd.url, isFirstStart: true });
  expect((await decision(app.locator)).redirect).toBe('onboardingScreen');
  expect(await call(app, 5)).toEqual(times(5, undefined));
  // The start and the five calls need two requests for a guest session between them, so the calls
  // do not each ask for their own.
  expect(await backEnd.grants('anonymous')).toBe(2);
});

test('no password, token or phone number reaches the log or an address', async () => {
  const app = await signedIn();
  const secrets: (string | undefined)[] = [testCustomer.password, 'plume-vorax', '0900000002'];
  // Called before and after the refresh, because the tokens change in between and both pairs have
  // to stay out of the log.
  const note = async () => {
    const tokens = await app.locator.get(ITokenManager).getTokens();
    secrets.push(tokens?.accessToken, tokens?.refreshToken);
    const user = await identityOf(app).currentUser();
    // Turning the objects into text checks that their own string forms give nothing away either.
    app.lines.push([String(tokens), String(user._unsafeUnwrap())]);
  };
  identityOf(app).streamIdentity().subscribe();
  await note();
  await identityOf(app).connectWithCredentials({ username, password: 'Wrong@2026' });
  // A reply that cannot be parsed leads to an error message, a likely place for parts of a request
  // or reply to slip into the log.
  await backEnd.control('POST faults', { path: '/connect/token', body: 'no JSON', status: 400 });
  await identityOf(app).unlockWithBiometric();
  await backEnd.expireTokens();
  await call(app);
  await note();
  await decision(app.locator, () =>
    app.locator.get(AuthBlocToken).add(AuthEvent.logout('userLogout', false)),
  );
  const addresses = (await backEnd.requests()).map(({ path, query }) => [path, query]);
  // By default, `inspect` stops at a small depth and cuts long strings. These options let the
  // search reach nested and hidden values.
  const written = inspect([app.lines, addresses], { depth: 9, showHidden: true, maxStringLength: null });
  expect([...secrets, 'Wrong@2026'].filter((secret) => secret && written.includes(secret))).toEqual([]);
  // Proves that something was logged at all. With an empty log, the check above would pass for
  // nothing.
  expect(written).toContain('streamIdentity: client');
});

test('a sign-out from a silent back-end ends within seconds, and the next sign-in waits for nothing', {
  timeout: 20_000,
}, async () => {
  const app = await signedIn();
  // Each reply takes 8000 ms, so a sign-out that ends within 7500 ms cannot have waited for even
  // one of them.
  await backEnd.control('POST faults', { path: '*', times: 99, delay: 8000 });
  const start = performance.now();
  await decision(app.locator, () =>
    app.locator.get(AuthBlocToken).add(AuthEvent.logout('userLogout', false)),
  );
  expect(performance.now() - start).toBeLessThan(7500);
  expect(await isAnonymous(app)).toBe(true);

  await backEnd.control('DELETE faults');
  const back = performance.now();
  (await identityOf(app).connectWithCredentials(testCustomer))._unsafeUnwrap();
  // The requests of the old session may still be hanging. A sign-in that queued behind them would
  // take longer than this.
  expect(performance.now() - back).toBeLessThan(2000);
  expect(await isAnonymous(app)).toBe(false);
});
