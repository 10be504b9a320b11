/*
 * Checks which dialog explain picks, first for refusals that carry a response and then for
 * failures told apart by their case.
 */
import { AuthErrorResponse, AuthFailure } from 'sarvo_auth';
import { now } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { explain } from './showAuthFailure.ts';

/**
 * Just the presence of an end counts; explain does not compare it with the clock.
 */
const locked = { lockedUntil: now() };

test.each<[string, Partial<AuthErrorResponse>]>([
  ['incorrect', {}],
  // Without an end there is no lock, whatever else is said.
  ['incorrect', { permanentLock: true, causedLock: true }],
  ['temporaryLockAttempt', locked],
  ['permanentLockAttempt', { ...locked, permanentLock: true }],
  ['causedTemporaryBlock', { ...locked, causedLock: true }],
  ['causedPermanentBlock', { ...locked, causedLock: true, permanentLock: true }],
  ['deviceLimit', { ...locked, deviceLimitReached: true }],
])('%s for %o', (dialog, response) => {
  // The row is spread last, so it overrides these defaults and lists merely what matters to it.
  const nothing = { permanentLock: false, causedLock: false, deviceLimitReached: false };
  const refusal = AuthErrorResponse({ ...nothing, unlockedWithBiometric: false, ...response });
  expect(explain(AuthFailure.unauthorized(refusal))).toBe(dialog);
});

// An unauthorized without a response must not be blamed on the password, hence unexpectedError.
test.each([
  ['unexpectedError', AuthFailure.requestTimedOut()],
  ['errorOnOurSide', AuthFailure.unexpected()],
  ['unexpectedError', AuthFailure.unauthorized()],
  ['maximumAccountAllowed', AuthFailure.reachedMaximumAccountAllowed()],
  ['phoneUpdated', AuthFailure.phoneUpdated()],
])('%s for %s', (dialog, failure) => expect(explain(failure)).toBe(dialog));
