/*
 * Drives PromiseProgress on fake time against a mocked getPtpEligibility, so that long waits pass
 * at once. Each test builds the object, whose constructor starts the timers, then moves the clock
 * and checks the state or the number of calls.
 */
import { err, ok } from 'neverthrow';
import { Temporal } from 'temporal-polyfill';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { RepaymentPtpContract } from '../../domain/promise/PromiseToPay.ts';
import { RepaymentFailure } from '../../domain/RepaymentFailure.ts';
import { PromiseProgress } from './PromiseProgress.ts';

// The clock must be faked before a test builds PromiseProgress, or its timers would run on real
// time.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const day = Temporal.PlainDate.from('2027-01-10');

const answer = (status: string, promiseDate = '2027-01-10') =>
  ok<RepaymentPtpContract, RepaymentFailure>({
    entityId: '7',
    ptpEligible: false,
    hasActivePTP: true,
    lastPTP: { status, promiseDate: Temporal.PlainDateTime.from(promiseDate) },
  });

test('a promise is confirmed only when the lender has taken this very one, however long that takes', async () => {
  // Asked at 10, 15, 20 and 25 seconds: a refusal for another day, an unfinished promise and a
  // failure each cost five more seconds, and the fourth reply settles it.
  const getPtpEligibility = vi
    .fn()
    .mockResolvedValueOnce(answer('rejected', '2026-11-10'))
    .mockResolvedValueOnce(answer('processing'))
    .mockResolvedValueOnce(err(RepaymentFailure.unexpected()))
    .mockResolvedValue(answer('active'));
  const progress = new PromiseProgress({ getPtpEligibility }, '7', day);
  await vi.advanceTimersByTimeAsync(5_000);
  expect(progress.state.canLeave).toBe(true);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(progress.state.outcome).toBeUndefined();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(progress.state.outcome).toBe('accepted');
  // The clock has reached 75 seconds, so a question asked after the decision would show up here.
  expect(getPtpEligibility).toHaveBeenCalledTimes(4);
});

test('a refusal ends the wait; nobody is asked after the customer has left', async () => {
  const getPtpEligibility = vi.fn().mockResolvedValue(answer('rejected'));
  const progress = new PromiseProgress({ getPtpEligibility }, '7', day);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(progress.state.outcome).toBe('refused');

  new PromiseProgress({ getPtpEligibility }, '7', day).close();
  await vi.advanceTimersByTimeAsync(60_000);
  // The one call is the first object's; the second was closed before its first question was due.
  expect(getPtpEligibility).toHaveBeenCalledOnce();
});
