import { AuthenticationApi } from 'identityapi/authentication';
import { TIROUserOtpPhoneVerificationV2Api } from 'identityapi/oneTimeCodes';
import { TIROUserForgotUsernameApi, TIROUserSecondIdentifiersApi } from 'identityapi/recovery';
import { UserApi } from 'identityapi/user';
import { UsernameVerificationV2Api } from 'identityapi/usernameVerification';
import { OTPv2Api, type OtpRecipientType, type OtpRequestType } from 'mobilecommonapi';
import { firstValueFrom } from 'rxjs';
import { createSandbox } from 'sandbox';
import type { ServiceLocator } from 'sarvo_core';
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { SetPasswordFailure } from '../domain/failures/SetPasswordFailure.ts';
import { SignUpFailure } from '../domain/failures/SignUpFailure.ts';
import { IIdentityRepository } from '../domain/session/IIdentityRepository.ts';
import {
  IChangePhoneRepository,
  IResetPasswordRepository,
  IUnblockAccountRepository,
  registerRecovery,
} from '../recovery.ts';
import { createSignedInApp, createTestApp, decision, testCustomer } from '../testing/createTestApp.ts';
import { TestBackEnd } from '../testing/TestBackEnd.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
beforeEach(() => backEnd.reset());
// It tells what no correct client would send.
afterEach(async () => {
  expect((await backEnd.requests()).filter(({ malformed }) => malformed)).toEqual([]);
});
afterAll(() => backEnd.stop());

interface Recipient {
  readonly recipient: string;
  readonly recipientType?: OtpRecipientType;
  readonly otpType: OtpRequestType;
}

/** Has a code sent, reads it and gives the token that proves it. */
async function proveByCode(locator: ServiceLocator, recipient: Recipient): Promise<string> {
  const codes = locator.get(OTPv2Api);
  const body = { recipientType: 'phoneNumber' as const, ...recipient };
  const { sessionId } = await codes.commonOtpV2GeneratePost({ body });
  const sent = (await backEnd.control('GET codes')) as readonly { readonly code: string }[];
  const answer = await codes.commonOtpV2ValidatePost({ body: { sessionId, code: sent.at(-1)?.code } });
  return answer.validationToken ?? '';
}

async function startApp() {
  const { locator } = createTestApp({ url: backEnd.url });
  registerRecovery(locator);
  await decision(locator);
  return { locator, identity: locator.get(IIdentityRepository) };
}
type App = Awaited<ReturnType<typeof startApp>>;

/** Proves a phone number as someone who has no account. */
async function startSignUp({ locator }: App, phoneNumber: string) {
  const verification = locator.get(UsernameVerificationV2Api);
  const body = { username: phoneNumber, deviceId: 'phone-1' };
  const { sessionId = '' } = await verification.v2UsersUsernameVerificationPost({ body });
  const otp = await proveByCode(locator, {
    recipient: phoneNumber,
    otpType: 'usernameVerificationTiro',
  });
  const call = { sessionId, body: { otp } };
  const proven = await verification.v2UsersUsernameVerificationSessionIdOtpVerificationPost(call);
  return { verificationId: sessionId, ...proven };
}

test('a new customer registers step by step and is signed in', async () => {
  const app = await startApp();
  const { identity, locator } = app;
  const { verificationId } = await startSignUp(app, '0912345678');
  const { sessionId, available2ndIds } = (await identity.signUpV5InitSession(verificationId))._unsafeUnwrap();
  expect(available2ndIds).toContain('dateOfBirth');
  (await identity.signUpV5SecondaryIdentifier('dateOfBirth', sessionId, '2001-02-03'))._unsafeUnwrap();

  expect((await identity.signUpV5Complete('aaaaaaaa', sessionId))._unsafeUnwrapErr()).toEqual(
    SignUpFailure.setPasswordFailed(SetPasswordFailure.weakPassword()),
  );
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
  const pair = async (value: string) =>
    (await identity.vindarPairingSessionVerify(sessionId, value, 'idNumber'))._unsafeUnwrap().result;
  expect(await identity.userCuid()).toBeUndefined();
  expect([await pair('1'), await pair('079091000101')]).toEqual(['failed', 'successfullyPaired']);
  await identity.refreshToken({ updateClaims: true });
  expect(await identity.userCuid()).toBe('90000101');
});

test('a locked account is opened, and its forgotten password replaced', async () => {
  const { identity, locator } = await startApp();
  const { username } = testCustomer;
  const signIn = async (password: string) =>
    (await identity.connectWithCredentials({ username, password })).map(() => 'signed in');
  for (let attempt = 0; attempt < 4; attempt++) await signIn('wrong');
  expect((await signIn('wrong'))._unsafeUnwrapErr()).toMatchObject({
    case: 'unauthorized',
    authErrorResponse: { causedLock: true, permanentLock: false },
  });

  const prove = async (otpType: 'unblockAccountTiro' | 'changePasswordTiro') => {
    const codes = locator.get(TIROUserOtpPhoneVerificationV2Api);
    const { sessionId = '' } = await codes.tiroV2UsersPrepareOtpPost({ body: { username, otpType } });
    return proveByCode(locator, { recipient: sessionId, recipientType: 'sessionId', otpType });
  };
  const unblock = locator.get(IUnblockAccountRepository);
  const blocked = (await unblock.initSession(await prove('unblockAccountTiro'), username))._unsafeUnwrap();
  expect(blocked.allowed2ndIds).toContain('dateOfBirth');
  const wrong = await unblock.postSecondId('dateOfBirth', blocked.sessionId ?? '', '1999-01-01');
  expect(wrong._unsafeUnwrapErr().case).toBe('invalid');
  (await unblock.postSecondId('dateOfBirth', blocked.sessionId ?? '', '1990-11-03'))._unsafeUnwrap();
  expect((await signIn(testCustomer.password)).isOk()).toBe(true);

  await backEnd.control('POST clock', { advanceSeconds: 61 });
  const reset = locator.get(IResetPasswordRepository);
  const session = (await reset.initSession(await prove('changePasswordTiro'), username))._unsafeUnwrap();
  (await reset.postSecondId('dateOfBirth', session.sessionId, '1990-11-03'))._unsafeUnwrap();
  expect((await reset.completeSession(testCustomer.password, session.sessionId))._unsafeUnwrapErr()).toEqual(
    SetPasswordFailure.usedOldPassword(),
  );
  const login = (await reset.completeSession('Xuan@2026', session.sessionId))._unsafeUnwrap() ?? '';
  expect((await identity.loginWithSessionId('Xuan@2026', login)).isOk()).toBe(true);
});

test('a customer moves to a new phone number, and the tokens tell it', async () => {
  const { locator } = await createSignedInApp({ url: backEnd.url });
  registerRecovery(locator);
  const changes = locator.get(IChangePhoneRepository);
  const { sessionId = '', result } = (await changes.initSession())._unsafeUnwrap();
  expect(result).toBe('setPhoneNumber');
  const taken = await changes.postNewPhoneNumber('0900000001', sessionId);
  expect(taken._unsafeUnwrapErr().case).toBe('invalid');
  (await changes.postNewPhoneNumber('0912345678', sessionId))._unsafeUnwrap();
  expect((await changes.verifyOtp('wrong', false, sessionId))._unsafeUnwrapErr().case).toBe('invalidOtp');
  expect(await backEnd.grants('refresh_token')).toBe(0);
  const otp = await proveByCode(locator, { recipient: '0912345678', otpType: 'changePhoneTiro' });
  const path = `/v2/users/change-phone-number-session/${sessionId}/new-phone-number/otp-verification`;
  await backEnd.control('POST faults', { path, status: 200, body: { extraStepToComplete: true } });
  expect((await changes.verifyOtp(otp, true, sessionId))._unsafeUnwrap()).toBe(false);
  expect((await changes.verifyOtp(otp, true, sessionId))._unsafeUnwrap()).toBe(true);
  const user = (await locator.get(IIdentityRepository).currentUser())._unsafeUnwrap();
  expect(user.phoneNumber).toBe('0912345678');
});

test('someone without a session signs in within the change of the phone number', async () => {
  const { locator } = await startApp();
  const changes = locator.get(IChangePhoneRepository);
  const { sessionId = '', result } = (await changes.initSession())._unsafeUnwrap();
  expect(result).toBe('login');
  await changes.postUsername(sessionId, testCustomer.username);
  const length = await changes.postSecondId(sessionId, 'dateOfBirth', '1990-11-03');
  expect(length._unsafeUnwrap()).toBe(testCustomer.password.length);
  expect((await changes.postPassword('wrong', sessionId))._unsafeUnwrapErr().case).toBe(
    'userPasswordIsNotValid',
  );
  expect((await changes.postPassword(testCustomer.password, sessionId)).isOk()).toBe(true);
});

test('someone who knows a phone number only is identified, and told the user name', async () => {
  const { locator } = await startApp();
  const authentication = locator.get(AuthenticationApi);
  const phoneNumber = '0900000002';
  const body = { phoneNumber: '0912345678', deviceId: 'phone-1' };
  const { sessionId = '' } = await authentication.authenticationPost({ body });
  const otp = await proveByCode(locator, { recipient: body.phoneNumber, otpType: 'loginTiro' });
  await authentication.authenticationSessionIdOtpVerificationPost({ sessionId, body: { otp } });
  const documents = { sessionId, body: { userDocumentIds: ['front', 'back'] } };
  const { initialWaitTime } = await authentication.authenticationSessionIdIdentifyPost(documents);
  expect(Number(initialWaitTime)).toBe(1);
  const result = (attempt: number) =>
    authentication.authenticationSessionIdIdentifyResultGet({ sessionId, attempt });
  expect([(await result(1)).bosResult, (await result(2)).bosResult]).toEqual([
    undefined,
    { existingNotUpdated: true },
  ]);

  const otpToken = await proveByCode(locator, { recipient: phoneNumber, otpType: 'forgotUsernameTiro' });
  const owner = { phoneNumber, otpToken };
  const ids = await locator.get(TIROUserSecondIdentifiersApi).tiroUsersSecondIdsPost({ body: owner });
  expect(ids.available2ndIds).toContain('email');
  const proof = { ...owner, secondIdType: 'email' as const, secondIdvalue: 'nam.bui02@example.com' };
  const forgotten = locator.get(TIROUserForgotUsernameApi);
  expect(await forgotten.tiroUsersForgotUsernamePost({ body: proof })).toEqual({
    username: testCustomer.username,
  });
});
