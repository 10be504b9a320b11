/*
 * Walks through whole recovery journeys against a sandbox back-end: opening a locked account and
 * replacing its password, moving to a new phone number, and signing in within that move. Each step
 * uses the session or token that an earlier one gave, so the order of the calls matters. Refused
 * steps are mixed in to show that the same session can still be used afterwards.
 */
import { TIROUserOtpPhoneVerificationV2Api } from 'identityapi/oneTimeCodes';
import { createSandbox } from 'sandbox';
import { IIdentityRepository, SetPasswordFailure } from 'sarvo_auth';
import { createSignedInApp, createTestApp, decision, TestBackEnd, testCustomer } from 'sarvo_auth/testing';
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { changePhoneRepository } from './changePhoneRepository.ts';
import { resetPasswordRepository } from './resetPasswordRepository.ts';
import { unblockAccountRepository } from './unblockAccountRepository.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
// Resetting before a test, not after it, leaves the requests in place for the check in afterEach.
beforeEach(() => backEnd.reset());
// It tells what no correct client would send.
afterEach(async () => {
  expect((await backEnd.requests()).filter(({ malformed }) => malformed)).toEqual([]);
});
afterAll(() => backEnd.stop());

/**
 * Starts an app in which nobody is signed in.
 */
async function startApp() {
  const { locator } = createTestApp({ url: backEnd.url });
  await decision(locator);
  return { locator, identity: locator.get(IIdentityRepository) };
}

test('a locked account is opened, and its forgotten password replaced', async () => {
  const { identity, locator } = await startApp();
  const { username } = testCustomer;
  const signIn = async (password: string) =>
    (await identity.connectWithCredentials({ username, password })).map(() => 'signed in');
  // Four wrong passwords do not lock the account yet; the fifth, below, does, and its failure says
  // that it caused the lock.
  for (let attempt = 0; attempt < 4; attempt++) await signIn('wrong');
  expect((await signIn('wrong'))._unsafeUnwrapErr()).toMatchObject({
    case: 'unauthorized',
    authErrorResponse: { causedLock: true, permanentLock: false },
  });

  // Gets the token for one purpose. The code is proved by the session id, as the phone number is
  // not known to the app. Each journey needs a token of its own otpType.
  const prove = async (otpType: 'unblockAccountTiro' | 'changePasswordTiro') => {
    const codes = locator.get(TIROUserOtpPhoneVerificationV2Api);
    const { sessionId = '' } = await codes.tiroV2UsersPrepareOtpPost({ body: { username, otpType } });
    return backEnd.prove(locator, { recipient: sessionId, recipientType: 'sessionId', otpType });
  };
  const unblock = unblockAccountRepository(locator);
  const blocked = (await unblock.initSession(await prove('unblockAccountTiro'), username))._unsafeUnwrap();
  expect(blocked.allowed2ndIds).toContain('dateOfBirth');
  // A wrong date of birth is refused, but the session stays open for the right one.
  const wrong = await unblock.postSecondId('dateOfBirth', blocked.sessionId ?? '', '1999-01-01');
  expect(wrong._unsafeUnwrapErr().case).toBe('invalid');
  (await unblock.postSecondId('dateOfBirth', blocked.sessionId ?? '', '1990-11-03'))._unsafeUnwrap();
  // Opening the account leaves the password as it was.
  expect((await signIn(testCustomer.password)).isOk()).toBe(true);

  // The second code for the same user name is asked for only once the back-end's clock has moved
  // on, without waiting in real time.
  await backEnd.control('POST clock', { advanceSeconds: 61 });
  const reset = resetPasswordRepository(locator);
  const { sessionId = '' } = (
    await reset.initSession(await prove('changePasswordTiro'), username)
  )._unsafeUnwrap();
  (await reset.postSecondId('dateOfBirth', sessionId, '1990-11-03'))._unsafeUnwrap();
  // The old password is refused as a new one, and the session survives that: the next call
  // completes it with another password.
  expect((await reset.completeSession(testCustomer.password, sessionId))._unsafeUnwrapErr()).toEqual(
    SetPasswordFailure.usedOldPassword(),
  );
  // Completing the reset does not sign the customer in; it gives a session that must be redeemed
  // together with the new password.
  const login = (await reset.completeSession('Xuan@2026', sessionId))._unsafeUnwrap() ?? '';
  expect((await identity.loginWithSessionId('Xuan@2026', login)).isOk()).toBe(true);
});

test('a customer moves to a new phone number, and the tokens tell it', async () => {
  const { locator } = await createSignedInApp({ url: backEnd.url });
  const changes = changePhoneRepository(locator);
  const { sessionId = '', result } = (await changes.initSession())._unsafeUnwrap();
  // A signed-in customer skips the login steps.
  expect(result).toBe('setPhoneNumber');
  const taken = await changes.postNewPhoneNumber('0900000001', sessionId);
  expect(taken._unsafeUnwrapErr().case).toBe('invalid');
  (await changes.postNewPhoneNumber('0912345678', sessionId))._unsafeUnwrap();
  expect((await changes.verifyOtp('wrong', false, sessionId))._unsafeUnwrapErr().case).toBe('invalidOtp');
  // A refused code must not cause a refresh of the tokens.
  expect(await backEnd.grants('refresh_token')).toBe(0);
  const otp = await backEnd.prove(locator, { recipient: '0912345678', otpType: 'changePhoneTiro' });
  const path = `/v2/users/change-phone-number-session/${sessionId}/new-phone-number/otp-verification`;
  // Answers the next check of the code in place of the back-end, so the code is not used up. That
  // call gives false, for the extra step; the one after it reaches the back-end with the same code
  // and gives true.
  await backEnd.control('POST faults', { path, status: 200, body: { extraStepToComplete: true } });
  expect((await changes.verifyOtp(otp, true, sessionId))._unsafeUnwrap()).toBe(false);
  expect((await changes.verifyOtp(otp, true, sessionId))._unsafeUnwrap()).toBe(true);
  // Tells the new number only because verifyOtp refreshed the tokens after the change.
  const user = (await locator.get(IIdentityRepository).currentUser())._unsafeUnwrap();
  expect(user.phoneNumber).toBe('0912345678');
});

test('someone without a session signs in within the change of the phone number', async () => {
  const { locator } = await startApp();
  const changes = changePhoneRepository(locator);
  const { sessionId = '', result } = (await changes.initSession())._unsafeUnwrap();
  // Without a signed-in customer the session asks for a login first, so the three steps below have
  // to come before a new number.
  expect(result).toBe('login');
  await changes.postUsername(sessionId, testCustomer.username);
  const length = await changes.postSecondId(sessionId, 'dateOfBirth', '1990-11-03');
  // The length is learnt before any password is sent.
  expect(length._unsafeUnwrap()).toBe(testCustomer.password.length);
  expect((await changes.postPassword('wrong', sessionId))._unsafeUnwrapErr().case).toBe(
    'userPasswordIsNotValid',
  );
  expect((await changes.postPassword(testCustomer.password, sessionId)).isOk()).toBe(true);
});
