/*
 * Checks how long ContractWaitBloc goes on asking and what makes it stop. Fake timers let minutes
 * of waiting pass at once, and the async advance also lets pending promises settle between the
 * timers.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ContractWaitBloc, ContractWaitEvent } from './ContractWaitBloc.ts';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function open(isContractReady: () => Promise<boolean>) {
  const bloc = new ContractWaitBloc({ contracts: { isContractReady }, contractNumber: '7', type: 'cash' });
  bloc.add(ContractWaitEvent.init());
  return bloc;
}

test('a contract that never comes is asked for six times, and six times more when the customer wants that', async () => {
  const isContractReady = vi.fn(async () => false);
  const bloc = open(isContractReady);
  // Checks fall at 0, 20, 40, 60 and 80 seconds, which makes five; the sixth is due at 100.
  await vi.advanceTimersByTimeAsync(99_000);
  expect([bloc.state, isContractReady.mock.calls.length]).toEqual(['waiting', 5]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect([bloc.state, isContractReady.mock.calls.length]).toEqual(['failed', 6]);
  bloc.add(ContractWaitEvent.init());
  // The restart checks at once and again after 20 seconds, both in vain. The third check, at 40,
  // finds the contract.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(bloc.state).toBe('waiting');
  isContractReady.mockResolvedValue(true);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(bloc.state).toBe('ready');
});

test('a failure ends the waiting, and so does leaving the screen', async () => {
  const failing = open(() => Promise.reject(new Error('503')));
  await vi.advanceTimersByTimeAsync(0);
  expect(failing.state).toBe('failed');
  const isContractReady = vi.fn(async () => false);
  const left = open(isContractReady);
  await vi.advanceTimersByTimeAsync(0);
  left.close();
  // Time enough for three more checks, had closing not dropped the scheduled one.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(isContractReady).toHaveBeenCalledTimes(1);
});
