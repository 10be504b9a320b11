import { OTPv2Api } from 'mobilecommonapi';
import { createSandbox } from 'sandbox';
import { SetPasswordFailure, SignUpFailure } from 'sarvo_auth';
import { createTestApp, decision } from 'sarvo_auth/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { authenticationRepository } from './authenticationRepository.ts';

const { url, close } = await createSandbox().listen();
const control = async (method: string, call: string, body?: object) => {
  const answer = await fetch(`${url}/sandbox/${call}`, {
    method,
    ...(body && { body: JSON.stringify(body) }),
  });
  return answer.status === 204 ? undefined : answer.json();
};
beforeEach(() => control('POST', 'reset'));
afterAll(close);

/** Begins with a phone number and proves it. */
async function startSession(phoneNumber: string) {
  const { locator } = createTestApp({ url: `${url}/` });
  await decision(locator);
  const repository = authenticationRepository(locator);
  const { sessionId = '' } = (await repository.authenticationStart(phoneNumber))._unsafeUnwrap();
  const codes = locator.get(OTPv2Api);
  const recipient = {
    recipient: phoneNumber,
    recipientType: 'phoneNumber',
    otpType: 'usernameVerificationTiro',
  } as const;
  const code = await codes.commonOtpV2GeneratePost({ body: recipient });
  const sent = (await control('GET', 'codes')) as readonly { readonly code: string }[];
  const body = { sessionId: code.sessionId, code: sent.at(-1)?.code };
  const { validationToken = '' } = await codes.commonOtpV2ValidatePost({ body });
  return { locator, repository, sessionId, validationToken };
}

test('a new customer sets a password and is signed in', async () => {
  const { locator, repository, sessionId, validationToken } = await startSession('0912345678');
  const wrong = await repository.authenticationVerifyWithOtp('x', sessionId);
  expect(wrong._unsafeUnwrapErr().case).toBe('invalidOtp');
  const proven = await repository.authenticationVerifyWithOtp(validationToken, sessionId);
  expect(proven._unsafeUnwrap()).toEqual({ allowed2ndIds: undefined, canEscape: false });

  expect((await repository.authenticationSetPassword('aaaaaaaa', sessionId))._unsafeUnwrapErr()).toEqual(
    SignUpFailure.setPasswordFailed(SetPasswordFailure.weakPassword()),
  );
  (await repository.authenticationSetPassword('Xuan@2026', sessionId))._unsafeUnwrap();
  expect(await locator.get(ICurrentUserRepository).isCurrentUserAnonymous()).toBe(false);
});

test('a known customer on a new device proves who they are in one of three ways', async () => {
  const { repository, sessionId, validationToken } = await startSession('0900000005');
  const proven = (await repository.authenticationVerifyWithOtp(validationToken, sessionId))._unsafeUnwrap();
  expect(proven.allowed2ndIds).toContain('dateOfBirth');

  const wrongId = await repository.authenticationVerify2ndId('email', sessionId, 'x@tiro.example');
  expect(wrongId.isErr()).toBe(true);

  expect(
    (await repository.authenticationAuthenticateResult(sessionId))._unsafeUnwrap().result,
  ).toBeUndefined();
  expect((await repository.authenticationAuthenticateResult(sessionId))._unsafeUnwrap()).toMatchObject({
    result: 'approved',
    loginSessionId: expect.any(String),
  });

  expect((await repository.authenticationIdentifyPost(['document-1'], sessionId))._unsafeUnwrap()).toBe(1);
  expect((await repository.authenticationIdentifyResultGet(1, sessionId))._unsafeUnwrap()).toMatchObject({
    result: undefined,
    callAgainInterval: 1,
  });
  expect((await repository.authenticationIdentifyResultGet(2, sessionId))._unsafeUnwrap()).toMatchObject({
    result: 'success',
    loginSessionId: expect.any(String),
  });
});
