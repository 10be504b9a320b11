/*
 * Runs the repository over HTTP against a sandbox server, once for each way of handling prospects.
 * The sandbox's own request log then shows which endpoints were called, which the results alone
 * would not tell apart.
 */
import { createSandbox } from 'sandbox';
import { createTestApp, decision } from 'sarvo_auth/testing';
import { afterAll, expect, test } from 'vitest';
import { userVerificationRepository } from './userVerificationRepository.ts';

const { url, close } = await createSandbox().listen();
afterAll(close);

test.each([
  ['the old way', {}, '/users/username-verification-session'],
  ['the new way', { f_78513_updated_prospect_handling: '' }, '/v2/users/username-verification'],
])('a phone number is proven %s', async (_, flags, path) => {
  const { locator } = createTestApp({ url: `${url}/`, flags });
  await decision(locator);
  const repository = userVerificationRepository(locator);
  const { sessionId = '' } = (await repository.usernameVerificationInit('0912345678'))._unsafeUnwrap();
  const wrong = await repository.usernameVerifyWithOtp('x', sessionId);
  expect(wrong._unsafeUnwrapErr().case).toBe('invalidOtp');
  // No session has the id `gone`, so the 404 of an unknown session is told apart from the 409 of a
  // wrong code.
  const late = await repository.usernameVerifyWithOtp('x', 'gone');
  expect(late._unsafeUnwrapErr().case).toBe('sessionNotFoundOrExpired');

  // Both cases share one server and its log, so only the last three requests count: the start and
  // the two codes.
  const log = (await (await fetch(`${url}/sandbox/requests`)).json()) as readonly { readonly path: string }[];
  expect(log.slice(-3).map((request) => request.path)).toEqual([
    path,
    `${path}/${sessionId}/otp-verification`,
    `${path}/gone/otp-verification`,
  ]);
});
