/*
 * Runs customer journeys end to end against a sandbox back end: registration, pairing with earlier
 * contracts, identification and recovery of a user name. One back end serves the whole module and
 * is reset before each test, while `startApp` makes an app for each test. Within a journey the
 * order of calls matters, because a step takes the session id or the one-time code that an earlier
 * one produced. Steps that must succeed are unwrapped on the spot, so a refusal fails the test
 * where it happens.
 */
import { AuthenticationApi } from 'identityapi/authentication';
import { TIROUserForgotUsernameApi, TIROUserSecondIdentifiersApi } from 'identityapi/recovery';
import { UserApi } from 'identityapi/user';
import { UsernameVerificationV2Api } from 'identityapi/usernameVerification';
import { firstValueFrom } from 'rxjs';
import { createSandbox } from 'sandbox';
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { SetPasswordFailure } from '../domain/failures/SetPasswordFailure.ts';
import { SignUpFailure } from '../domain/failures/SignUpFailure.ts';
import { IIdentityRepository } from '../domain/session/IIdentityRepository.ts';
import { createTestApp, decision, testCustomer } from '../testing/createTestApp.ts';
import { TestBackEnd } from '../testing/TestBackEnd.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
beforeEach(() => backEnd.reset());
// It tells what no correct client would send.
afterEach(async () => {
  // Fails a test whose own expectations held if one of its requests was malformed.
  expect((await backEnd.requests()).filter(({ malformed }) => malformed)).toEqual([]);
});
afterAll(() => backEnd.stop());

/**
 * `decision` is awaited before the repository is handed out, so no journey starts ahead of it.
 */
async function startApp() {
  const { locator } = createTestApp({ url: backEnd.url });
  await decision(locator);
  return { locator, identity: locator.get(IIdentityRepository) };
}
type App = Awaited<ReturnType<typeof startApp>>;

/** Proves a phone number as someone who has no account. */
async function startSignUp({ locator }: App, phoneNumber: string) {
  const verification = locator.get(UsernameVerificationV2Api);
  const body = { username: phoneNumber, deviceId: 'phone-1' };
  const { sessionId = '' } = await verification.v2UsersUsernameVerificationPost({ body });
  const otp = await backEnd.prove(locator, {
    recipient: phoneNumber,
    otpType: 'usernameVerificationTiro',
  });
  // The code goes to the same session that asked for it; the id ties the two requests together.
  const call = { sessionId, body: { otp } };
  const proven = await verification.v2UsersUsernameVerificationSessionIdOtpVerificationPost(call);
  // `verificationId` opens a sign-up through `signUpV5InitSession`. The spread adds the fields of
  // the last reply, among them the `signUpSessionId` with which the second journey goes straight
  // to the password.
  return { verificationId: sessionId, ...proven };
}

test('a new customer registers step by step and is signed in', async () => {
  const app = await startApp();
  const { identity, locator } = app;
  const { verificationId } = await startSignUp(app, '0912345678');
  const { sessionId, available2ndIds } = (await identity.signUpV5InitSession(verificationId))._unsafeUnwrap();
  expect(available2ndIds).toContain('dateOfBirth');
  (await identity.signUpV5SecondaryIdentifier('dateOfBirth', sessionId, '2001-02-03'))._unsafeUnwrap();

  // A weak password is refused without ending the session: the same `sessionId` completes the
  // sign-up below with a stronger one.
  expect((await identity.signUpV5Complete('aaaaaaaa', sessionId))._unsafeUnwrapErr()).toEqual(
    SignUpFailure.setPasswordFailed(SetPasswordFailure.weakPassword()),
  );
  // `firstValueFrom` subscribes at once. Subscribing after the sign-up could miss the value sent
  // while it completes.
  const authorized = firstValueFrom(identity.authorizedStream);
  const account = (await identity.signUpV5Complete('Xuan@2026', sessionId))._unsafeUnwrap();
  expect(account.newUserName).toBe('0912345678');
  expect(await authorized).toBe(true);
  expect((await locator.get(UserApi).usersCurrentGet()).signOnState).toBe('registered');
  expect((await identity.currentUser())._unsafeUnwrap().signOnState).toBe('registered');
});

test('a customer without an account finds the contracts of before', async () => {
  const app = await startApp();
  const { identity } = app;
  const { signUpSessionId = '' } = await startSignUp(app, '0900000101');
  const account = (await identity.signUpV5Complete('Xuan@2026', signUpSessionId))._unsafeUnwrap();
  const { sessionId = '' } = account.vindarIdentifierPairingSession ?? {};
  // A wrong number is not an `Err` but an `Ok` whose result is 'failed', so both attempts below
  // can be unwrapped.
  const pair = async (value: string) =>
    (await identity.vindarPairingSessionVerify(sessionId, value, 'idNumber'))._unsafeUnwrap().result;
  expect(await identity.userCuid()).toBeUndefined();
  // The awaits in the array run one after the other: '1' fails first, and the session still
  // accepts the right number afterwards.
  expect([await pair('1'), await pair('079091000101')]).toEqual(['failed', 'successfullyPaired']);
  // The access token is still valid here, and `updateClaims` has it renewed all the same. The
  // customer number shows up only after this.
  await identity.refreshToken({ updateClaims: true });
  expect(await identity.userCuid()).toBe('90000101');
});

test('someone who knows a phone number only is identified, and told the user name', async () => {
  const { locator } = await startApp();
  const authentication = locator.get(AuthenticationApi);
  // This number is for the recovery in the second half; the identification before it uses the one
  // in `body`.
  const phoneNumber = '0900000002';
  const body = { phoneNumber: '0912345678', deviceId: 'phone-1' };
  const { sessionId = '' } = await authentication.authenticationPost({ body });
  const otp = await backEnd.prove(locator, { recipient: body.phoneNumber, otpType: 'loginTiro' });
  await authentication.authenticationSessionIdOtpVerificationPost({ sessionId, body: { otp } });
  const documents = { sessionId, body: { userDocumentIds: ['front', 'back'] } };
  const { initialWaitTime } = await authentication.authenticationSessionIdIdentifyPost(documents);
  expect(Number(initialWaitTime)).toBe(1);
  const result = (attempt: number) =>
    authentication.authenticationSessionIdIdentifyResultGet({ sessionId, attempt });
  // The result is polled: attempt 1 has none yet, attempt 2 has it. The array awaits them in that
  // order.
  expect([(await result(1)).bosResult, (await result(2)).bosResult]).toEqual([
    undefined,
    { existingNotUpdated: true },
  ]);

  const otpToken = await backEnd.prove(locator, { recipient: phoneNumber, otpType: 'forgotUsernameTiro' });
  // The number and its code go together into both requests below, first to list the second
  // identifiers, then to prove one.
  const owner = { phoneNumber, otpToken };
  const ids = await locator.get(TIROUserSecondIdentifiersApi).tiroUsersSecondIdsPost({ body: owner });
  expect(ids.available2ndIds).toContain('email');
  // `as const` keeps the literal type 'email', which would otherwise widen to `string`.
  const proof = { ...owner, secondIdType: 'email' as const, secondIdvalue: 'nam.bui02@example.com' };
  const forgotten = locator.get(TIROUserForgotUsernameApi);
  expect(await forgotten.tiroUsersForgotUsernamePost({ body: proof })).toEqual({
    username: testCustomer.username,
  });
});
