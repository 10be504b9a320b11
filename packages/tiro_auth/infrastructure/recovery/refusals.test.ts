/*
 * Checks which failure each recovery call gives for a status and a body. Every row sets a fault in
 * the sandbox that answers any path, makes one call by its name in the table, and compares the
 * case of the failure. The calls need no real session, token or password, because the fault
 * answers before those would matter.
 */
import type { Result } from 'neverthrow';
import { createSandbox } from 'sandbox';
import { createTestApp, decision } from 'sarvo_auth/testing';
import type { ServiceLocator } from 'sarvo_core';
import { afterAll, expect, test } from 'vitest';
import { changePasswordRepository } from './changePasswordRepository.ts';
import { changePhoneRepository } from './changePhoneRepository.ts';
import { forgotUsernameRepository } from './forgotUsernameRepository.ts';
import { prepareOtpRepository } from './prepareOtpRepository.ts';
import { resetPasswordRepository } from './resetPasswordRepository.ts';
import { unblockAccountRepository } from './unblockAccountRepository.ts';

const { url, close } = await createSandbox().listen();
afterAll(close);
const { locator } = createTestApp({ url: `${url}/` });
await decision(locator);

/**
 * The results differ in type from call to call, and only the case of the failure is looked at, so
 * both sides are unknown.
 */
type Call = (di: ServiceLocator) => Promise<Result<unknown, unknown>>;
const proof = { otpToken: 'token', phoneNumber: '0900000001' };
/**
 * Because of `satisfies`, each entry is checked as a Call while the names stay literal, so a row
 * that names no existing call does not compile.
 */
const calls = {
  'a prepared code': (di) => prepareOtpRepository(di).initOtpSession('changePasswordTiro', 'mai'),
  'a list of proofs': (di) => forgotUsernameRepository(di).getSecondIds('token', '0900000001'),
  'a forgotten user name': (di) => forgotUsernameRepository(di).forgotUsername(proof, 'none', 'true'),
  'a reset': (di) => resetPasswordRepository(di).initSession('token', 'mai'),
  'a proof for a reset': (di) => resetPasswordRepository(di).postSecondId('none', 's', '1'),
  'a reset password': (di) => resetPasswordRepository(di).completeSession('p', 's'),
  'a proof for an opening': (di) => unblockAccountRepository(di).postSecondId('idCard', 's', '1'),
  'a password for a new number': (di) => changePhoneRepository(di).postPassword('p', 's'),
  'another password': (di) => changePasswordRepository(di).changePasswordV2('old', 'new'),
} satisfies Record<string, Call>;

/**
 * It is lockedSeconds that makes this a lock: with this body a 403 gives locked, with {} it gives
 * forbiden.
 */
const lock = { lockedUntil: '2026-07-01T10:00:00Z', lockedSeconds: 300, causedLock: true };

// The same status can mean different things: 403 is permanentlyBlocked for the proof of a reset
// but insiderUserUsedForPublicAccount for the proof of an opening. A 200 with {} is a refusal too,
// since it names no user. Where a body lists two broken rules, one failure comes out, here
// usedOldPassword.
test.each<[call: keyof typeof calls, status: number, body: unknown, failure: string]>([
  ['a prepared code', 400, undefined, 'invalidUsername'],
  ['a prepared code', 429, undefined, 'limitsExceeded'],
  ['a prepared code', 404, undefined, 'unexpected'],
  ['a list of proofs', 404, undefined, 'sessionNotFoundOrExpired'],
  ['a list of proofs', 409, undefined, 'unexpected'],
  ['a forgotten user name', 400, undefined, 'invalid'],
  ['a forgotten user name', 200, {}, 'unexpected'],
  ['a reset', 403, undefined, 'insiderUserUsedForPublicAccount'],
  ['a proof for a reset', 403, undefined, 'permanentlyBlocked'],
  ['a proof for an opening', 403, undefined, 'insiderUserUsedForPublicAccount'],
  ['a proof for an opening', 402, undefined, 'unexpected'],
  ['a reset password', 409, { errors: ['tooPopular'] }, 'invalid'],
  ['a reset password', 429, undefined, 'dailyLimitReached'],
  ['a password for a new number', 403, { lockedUntil: 'x', lockedSeconds: 9 }, 'unauthorized'],
  ['a password for a new number', 403, {}, 'userAccessForbiden'],
  ['another password', 400, { errors: ['usedOldPassword', 'weakPassword'] }, 'usedOldPassword'],
  ['another password', 400, undefined, 'invalid'],
  ['another password', 403, {}, 'forbiden'],
  ['another password', 403, lock, 'locked'],
  ['another password', 429, undefined, 'dailyLimitReached'],
  ['another password', 500, undefined, 'unanswered'],
])('%s answered %i %j: %s', async (name, status, body, failure) => {
  // JSON.stringify drops a body that is undefined, so such rows set a fault without one, which is
  // not the same as {}.
  await fetch(`${url}/sandbox/faults`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ path: '*', status, body }),
  });
  // The cast gives all entries one signature. Unwrapping the error throws if the call succeeded,
  // so a refusal taken for a success fails the row.
  const refusal = (await (calls[name] as Call)(locator))._unsafeUnwrapErr();
  expect(refusal).toMatchObject({ case: failure });
});
