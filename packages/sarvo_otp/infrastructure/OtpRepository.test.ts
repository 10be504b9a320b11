/*
 * Checks how replies and errors of the back-end become results, with the repository and its lock
 * storage at work over a test HTTP client. `withBackEnd` gives the same answer to every request of
 * a test, and hands back the requests and the store, so that a test can look at the one or make
 * the other fail. The clock stands still, so times can be compared to the millisecond.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { OTPv2Api } from 'mobilecommonapi';
import { HttpError, type HttpRequest, type JsonValue } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { epochMilliseconds } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { OtpLockStorage } from './OtpLockStorage.ts';
import { OtpRepository } from './OtpRepository.ts';

/**
 * `Date.UTC` counts months from 0, so 6 is July.
 */
const clock = Date.UTC(2026, 6, 1, 10);
const phone = '0912345678';

/**
 * Status 0 stands for no answer at all: the client throws where it would otherwise reply.
 */
function withBackEnd(status: number, body: JsonValue = '') {
  const sent: HttpRequest[] = [];
  const { client } = testClient((request) => {
    sent.push(request);
    if (status === 0) throw new HttpError('connection', request);
    return { status, body };
  });
  const logger = recordingLogger();
  const storage = new ReactiveInMemoryStorageProvider(logger);
  const repository = new OtpRepository({
    api: OTPv2Api.over(client),
    locks: new OtpLockStorage(storage, logger, () => clock),
    logger,
    clock: () => clock,
  });
  const validate = () =>
    repository.validateOtpCode({ code: '123456', recipient: phone, secret: undefined, sessionId: 's' });
  return { repository, validate, storage, sent };
}

test('the wait for a new code counts from now, and is remembered for the recipient', async () => {
  const { repository } = withBackEnd(200, {
    sessionId: 's',
    validPeriodInSeconds: 300,
    // The phone's clock is not the back-end's.
    lockedUntil: '2001-01-01T00:00:00Z',
    lockedPeriodInSeconds: 60,
  });
  const response = (await repository.generateOtp(phone, 'phoneNumber', 'loginTiro'))._unsafeUnwrap();
  expect(response.lockedUntil && epochMilliseconds(response.lockedUntil)).toBe(clock + 60_000);

  const kept = await repository.otpSessionStatus(phone);
  // `isTimeValid` compares with `>`, so at 59 000 ms the customer still waits, and at exactly 60
  // 000 no longer.
  expect([kept?.sessionId, kept?.isTimeValid(clock + 59_000), kept?.isTimeValid(clock + 60_000)]).toEqual([
    's',
    true,
    false,
  ]);
});

test('a price by risk is asked for at an endpoint of its own', async () => {
  const { repository, sent } = withBackEnd(200, {});
  await repository.generateOtp(phone, 'sessionId', 'riskBasedPricing');
  expect(sent[0]).toMatchObject({
    path: '/common/otp/v2/generate-with-evaluate',
    body: { value: { recipient: phone, processType: 'RISK_BASED_PRICING' } },
  });
});

test.each([
  ['wrong', { validPeriodInSeconds: 120, remainingAttempts: 2 }, 'invalid'],
  ['too old', { validPeriodInSeconds: -1 }, 'otpExpired'],
])('a code that is %s', async (_, body, failure) => {
  // A period of -1 puts `validTo` 1000 ms before the fixed clock, which makes the code expired;
  // 120 puts it ahead, which makes it wrong.
  expect((await withBackEnd(200, body).validate())._unsafeUnwrapErr().case).toBe(failure);
});

test('a right code gives the token, also when the store takes nothing', async () => {
  const { validate, storage } = withBackEnd(200, { validationToken: 'proof' });
  // The lock storage catches and logs this, so the delete before the answer can't turn a right
  // code into a failure.
  vi.spyOn(storage, 'delete').mockRejectedValue(new Error('No space left'));
  expect((await validate())._unsafeUnwrap().validationToken).toBe('proof');
});

// A 400 counts as a wait only with a `lockedUntil` that can be read. 401 and 500 have no failure
// of their own and end as unexpected. In the last row the status is fine, but text stands where
// seconds belong.
test.each([
  [400, { lockedUntil: '2026-07-02T00:00:00+07:00' }, 'notAvailableYet'],
  [400, { lockedUntil: 'soon' }, 'unexpected'],
  [400, '', 'unexpected'],
  [404, '', 'notFound'],
  [422, '', 'clientError'],
  [503, '', 'noConnection'],
  [401, '', 'unexpected'],
  [500, '', 'unexpected'],
  [0, '', 'noConnection'],
  [200, { validPeriodInSeconds: 'five' }, 'unexpected'],
])('status %i with %j is %s', async (status, body, failure) => {
  const { repository, validate } = withBackEnd(status, body);
  // Both calls get the same answer and must fail alike, as they share one way of handling errors.
  const answers = [await repository.generateOtp(phone, 'phoneNumber', 'loginTiro'), await validate()];
  expect(answers.map((answer) => answer._unsafeUnwrapErr().case)).toEqual([failure, failure]);
});
