/*
 * Runs the waiting bloc on fake timers, so that minutes of polling pass at once and the checks can
 * be counted. The isReady mock plays the back-end, and a Subject plays the refresh signal, which
 * stays silent unless a test fires it.
 */
import { Subject } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ContractWaitBloc } from './ContractWaitBloc.ts';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const open = (isReady: () => Promise<boolean>, refreshed = new Subject<void>()) =>
  new ContractWaitBloc({ isReady, refreshed });

test('a contract that never comes is asked for six times, and six times more when the customer wants that', async () => {
  const isReady = vi.fn(async () => false);
  const bloc = open(isReady);
  // Checks fall at 0, 20, 40, 60 and 80 seconds, which makes five by 99. The sixth, at 100, is the
  // last.
  await vi.advanceTimersByTimeAsync(99_000);
  expect([bloc.state, isReady.mock.calls.length]).toEqual(['waiting', 5]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect([bloc.state, isReady.mock.calls.length]).toEqual(['failed', 6]);
  bloc.retry();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(bloc.state).toBe('waiting');
  isReady.mockResolvedValue(true);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(bloc.state).toBe('ready');
});

test('a failure ends the waiting, and so does leaving the screen', async () => {
  // The bloc reads a rejection as undefined, not false, so no second check follows.
  const failing = open(() => Promise.reject(new Error('503')));
  await vi.advanceTimersByTimeAsync(0);
  expect(failing.state).toBe('failed');
  const isReady = vi.fn(async () => false);
  const left = open(isReady);
  await vi.advanceTimersByTimeAsync(0);
  // Left open, the bloc would have asked four times by 60 seconds.
  left.close();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(isReady).toHaveBeenCalledTimes(1);
});

test('news of the contracts are a reason to look again, but take nothing away', async () => {
  const isReady = vi.fn(async () => false);
  const refreshed = new Subject<void>();
  const bloc = open(isReady, refreshed);
  await vi.advanceTimersByTimeAsync(10_000);
  refreshed.next();
  // The refresh at 10 seconds starts the delay anew: the next check is due at 30, not 20, so there
  // are still two at 25.
  await vi.advanceTimersByTimeAsync(15_000);
  expect(isReady).toHaveBeenCalledTimes(2);
  isReady.mockResolvedValue(true);
  refreshed.next();
  await vi.advanceTimersByTimeAsync(0);
  // A check would fail from here on, but a bloc that is ready no longer asks on a refresh, so the
  // count stays at three.
  isReady.mockRejectedValue(new Error('503'));
  refreshed.next();
  await vi.advanceTimersByTimeAsync(60_000);
  expect([bloc.state, isReady.mock.calls.length]).toEqual(['ready', 3]);
});
