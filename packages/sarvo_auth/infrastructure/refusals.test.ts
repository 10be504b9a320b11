/*
 * Checks which failure the identity repository reports for a given refusal. Each case plants a
 * faulty answer in the back end, makes one call and compares the failure's text. A single app and
 * back end serve all cases, so planted faults are deleted before each one.
 */
import type { Result } from 'neverthrow';
import { createSandbox } from 'sandbox';
import type { ServiceLocator } from 'sarvo_core';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { IIdentityRepository } from '../domain/session/IIdentityRepository.ts';
import { createTestApp, decision } from '../testing/createTestApp.ts';
import { TestBackEnd } from '../testing/TestBackEnd.ts';

const backEnd = new TestBackEnd(await createSandbox().listen());
const { locator } = createTestApp({ url: backEnd.url });
await decision(locator);
beforeEach(() => backEnd.control('DELETE faults'));
afterAll(() => backEnd.stop());

type Call = (locator: ServiceLocator) => Promise<Result<unknown, unknown>>;
const email = { email: 'mai@example.com', otp: 'token', isScraped: false };
/**
 * `satisfies` checks the shape but keeps the exact keys, so a misspelt name in the table below
 * does not compile.
 */
const calls = {
  'a sign-up': (it) => it.get(IIdentityRepository).signUpV5InitSession('v'),
  'a second identifier': (it) => it.get(IIdentityRepository).signUpV5SecondaryIdentifier('idCard', 's', '1'),
  'a first e-mail address': (it) => it.get(IIdentityRepository).postSignupVerifiedEmail(email, 's'),
  'a new e-mail address': (it) => it.get(IIdentityRepository).postChangeVerifiedEmail(email),
  'a first password': (it) => it.get(IIdentityRepository).signUpV5Complete('p', 's'),
  'a pairing': (it) => it.get(IIdentityRepository).vindarPairingSessionStart(),
} satisfies Record<string, Call>;

// One status can mean different things: a 400 is `alreadyUsed` for a first e-mail address and
// `invalid` for a new one. Of several broken password rules, the first one listed is reported. The
// 200 shows that a successful answer may still carry a refusal, in its `tokenError`.
test.each<[call: keyof typeof calls, status: number, body: unknown, failure: string]>([
  ['a sign-up', 403, undefined, 'SignUpFailure.unexpected()'],
  ['a second identifier', 400, { errorType: 'secondIdNotUnique' }, 'SignUpFailure.alreadyUsed'],
  ['a second identifier', 400, { errorType: 'otpInvalid' }, 'SignUpFailure.invalid'],
  ['a second identifier', 400, undefined, 'SignUpFailure.unexpected()'],
  ['a first e-mail address', 400, undefined, 'SignUpFailure.alreadyUsed'],
  ['a new e-mail address', 400, undefined, 'SignUpFailure.invalid'],
  ['a new e-mail address', 403, undefined, 'SignUpFailure.insiderUserUsedForPublicAccount()'],
  ['a first password', 409, { errors: ['usedDateOfBirth', 'weakPassword'] }, 'usedDateOfBirth()'],
  ['a first password', 409, { errors: ['tooPopular'] }, 'SetPasswordFailure.invalid()'],
  ['a first password', 409, { errors: [] }, 'SignUpFailure.invalid'],
  ['a first password', 200, { tokenError: { error: 'otp_rate_limited' } }, 'AuthFailure.otpAttemptsExceeded'],
  ['a pairing', 429, { lockedUntil: '2026-07-01T10:00:00Z' }, '(lockedUntil: 2026-07-01T10:00:00Z)'],
  ['a pairing', 429, {}, 'unexpected()'],
])('%s answered %i %j: %s', async (name, status, body, failure) => {
  // The path '*' lets the case do without the address its call uses.
  await backEnd.control('POST faults', { path: '*', status, body });
  const outcome = await (calls[name] as Call)(locator);
  // Compares a fragment: 'SignUpFailure.invalid' without parentheses matches whatever arguments
  // follow it.
  expect(String(outcome._unsafeUnwrapErr())).toContain(failure);
});
