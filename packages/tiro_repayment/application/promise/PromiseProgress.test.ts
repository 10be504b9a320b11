import { err, ok } from 'neverthrow';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { RepaymentPtpContract } from '../../domain/promise/PromiseToPay.ts';
import { RepaymentFailure } from '../../domain/RepaymentFailure.ts';
import { PromiseProgress } from './PromiseProgress.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const answer = (status: string) =>
  ok<RepaymentPtpContract, RepaymentFailure>({
    entityId: '7',
    ptpEligible: false,
    hasActivePTP: true,
    lastPTP: { status },
  });

test('a promise is confirmed only when the lender has taken it, however long that takes', async () => {
  const getPtpEligibility = vi
    .fn()
    .mockResolvedValueOnce(answer('processing'))
    .mockResolvedValueOnce(err(RepaymentFailure.unexpected()))
    .mockResolvedValue(answer('active'));
  const progress = new PromiseProgress({ getPtpEligibility }, '7');
  await vi.advanceTimersByTimeAsync(5_000);
  expect(progress.state.canLeave).toBe(true);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(progress.state.outcome).toBeUndefined();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(progress.state.outcome).toBe('accepted');
  expect(getPtpEligibility).toHaveBeenCalledTimes(3);
});

test('a refusal ends the wait; nobody is asked after the customer has left', async () => {
  const getPtpEligibility = vi.fn().mockResolvedValue(answer('rejected'));
  const progress = new PromiseProgress({ getPtpEligibility }, '7');
  await vi.advanceTimersByTimeAsync(10_000);
  expect(progress.state.outcome).toBe('refused');

  new PromiseProgress({ getPtpEligibility }, '7').close();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(getPtpEligibility).toHaveBeenCalledOnce();
});
