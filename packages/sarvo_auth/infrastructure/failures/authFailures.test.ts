/*
 * Checks how refusals of the token endpoint and lost connections turn into failures. Hand-made
 * HTTP errors go straight into the mapping, so no request is sent. The cases cover the status, the
 * error code in the body, and the two together.
 */
import { HttpError, type HttpErrorKind, type JsonValue } from 'sarvo_http';
import { now } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { toAuthFailure } from './authFailures.ts';

const request = {
  method: 'POST',
  baseUrl: 'https://id.test/',
  path: '/connect/token',
  query: [],
  headers: {},
  responseType: 'json',
  timeouts: {},
  extra: {},
} as const;
const refusal = (status: number, body: JsonValue = '') =>
  new HttpError('response', request, { response: { request, status, headers: {}, body } });

// The order of the checks shows here: 'invalid_grant' under 401 is unexpected, because the status
// is judged before the body, while 'otp_rate_limited' means the same under 400 and 403. Unknown
// codes under 400 end as unauthorized.
test.each<[status: number, body: JsonValue, failure: string]>([
  [400, { error: 'otp_verification_fails' }, 'otpInvalid'],
  [400, { error: 'otp_rate_limited' }, 'otpAttemptsExceeded'],
  [403, { error: 'otp_rate_limited' }, 'otpAttemptsExceeded'],
  [400, { error: 'otp_verification_required' }, 'verificationRequired'],
  [400, { error: 'invalid_grant' }, 'unauthorized'],
  [400, { error: 'invalid_grant', device_limit_reached: true }, 'reachedMaximumAccountAllowed'],
  [400, { error: 'refresh_token_invalid__old_device_used' }, 'unauthorized'],
  [400, { error: 'phone_updated' }, 'phoneUpdated'],
  [400, { error: 'something new' }, 'unauthorized'],
  [400, '', 'unauthorized'],
  [403, '', 'insiderUserUsedForPublicAccount'],
  [401, { error: 'invalid_grant' }, 'unexpected'],
  [500, '', 'unexpected'],
])('%i with %j is %s', (status, body, failure) => {
  expect(toAuthFailure(refusal(status, body)).case).toBe(failure);
});

// These errors have no response, so the kind alone has to decide.
test.each<HttpErrorKind>(['connection', 'connectTimeout', 'receiveTimeout'])('%s is a time-out', (kind) => {
  expect(toAuthFailure(new HttpError(kind, request)).case).toBe('requestTimedOut');
});

// 'soon' shows that the end is worked out from `locked_seconds` and not from this text. Rounding
// makes up for the moment between the two readings of the clock: 299.99 counts as 300.
test('a lock ends by the clock that the customer sees', () => {
  const body = { error: 'invalid_grant', locked_seconds: 300, locked_until: 'soon', caused_lock: true };
  const failure = toAuthFailure(refusal(400, body));
  const response = 'authErrorResponse' in failure ? failure.authErrorResponse : undefined;
  const seconds = response?.lockedUntil?.since(now()).total('seconds') ?? 0;
  expect(Math.round(seconds)).toBe(300);
  expect(response).toMatchObject({ causedLock: true, permanentLock: false });
});
