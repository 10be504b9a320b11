/*
 * Runs `PaymentWait` on fake timers with a mocked `settle`, so that minutes of waiting pass at
 * once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PaymentOutcome } from './PaymentSettlement.ts';
import { PaymentWait } from './PaymentWait.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const payment = { method: 'shopee', transactionId: '7', mark: 'm', at: 0 } as const;

test('the wait asks three times, and again when the customer wants to know', async () => {
  const settle = vi.fn(async (): Promise<PaymentOutcome> => ({ is: 'unclear' }));
  const wait = new PaymentWait({ settle }, payment);
  // Questions fall at 10, 20 and 30 seconds; the third `unclear` gives `timeout`, and the
  // remaining 90 seconds add none.
  await vi.advanceTimersByTimeAsync(120_000);
  expect([settle.mock.calls.length, wait.state.status]).toEqual([3, 'timeout']);

  settle.mockResolvedValue({ is: 'paid', transaction: {} });
  wait.askAgain();
  // The first tap has set `inprogress` already, so this one is ignored: one more call, not two.
  wait.askAgain();
  await vi.advanceTimersByTimeAsync(120_000);
  expect([settle.mock.calls.length, wait.state.outcome?.is]).toEqual([4, 'paid']);
});

test('nobody is asked after the customer has left', async () => {
  const settle = vi.fn();
  new PaymentWait({ settle }, payment).close();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(settle).not.toHaveBeenCalled();
});
