/*
 * Exercises the cubit against fake visit and workflow services and a fake clock, from a customer
 * who needs no visit, through waiting for the back-end, to a retry after a failure. Each test
 * builds its own cubit through `open` and then calls `check` itself.
 */
import { err, ok, type Result } from 'neverthrow';
import { Subject } from 'rxjs';
import type { PushMessage } from 'sarvo_shared';
import { Failure } from 'sarvo_shared_core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PosCheckCubit } from './PosCheckCubit.ts';

// The clock has to be fake before a cubit exists, so that the waits below pass without real time.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

async function open(isVisitNeeded: boolean) {
  const visits = {
    isVisitNeeded: vi.fn(async (): Promise<Result<boolean, Failure<'unexpected'>>> => ok(isVisitNeeded)),
  };
  // Answers that nothing has changed unless a test overrides it, which keeps the cubit waiting.
  const workflow = { getCheck: vi.fn(async () => false), unblockNotification: vi.fn() };
  const received = new Subject<PushMessage>();
  const cubit = new PosCheckCubit({ visits, workflow, pushMessages: { received } }, 'A1', 'check');
  return { cubit, visits, workflow };
}

test('who needs no visit can sign at once', async () => {
  const { cubit, workflow } = await open(false);
  await cubit.check();
  expect(cubit.state.outcome).toBe(true);
  // `check` returns as soon as the answer is no, before it gets to `ask`.
  expect(workflow.getCheck).not.toHaveBeenCalled();
});

test('who has to go to a shop waits until the back-end has gone on; others are not kept from hearing of it', async () => {
  const { cubit, workflow } = await open(true);
  await cubit.check();
  expect(cubit.state).toMatchObject({ isVisitNeeded: true, outcome: undefined });
  await vi.advanceTimersByTimeAsync(20_000);
  // Takes effect on the next question only, which is the one that ends the wait.
  workflow.getCheck.mockResolvedValueOnce(true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(cubit.state.outcome).toBe(false);
  // Two questions get false and the third gets true. The rest of the 60 seconds brings no fourth,
  // so the asking stops with the outcome.
  expect(workflow.getCheck).toHaveBeenCalledTimes(3);
  expect(workflow.unblockNotification).toHaveBeenCalled();
});

test('after a failure the customer can try again, and the back-end is asked no more often', async () => {
  const { cubit, visits, workflow } = await open(true);
  // Fails once; the second `check` falls back to the answer given to `open`.
  visits.isVisitNeeded.mockResolvedValueOnce(err(Failure('unexpected')));
  await cubit.check();
  expect(cubit.state).toMatchObject({ isError: true, isVisitNeeded: false });
  await cubit.check();
  expect(cubit.state).toMatchObject({ isError: false, isVisitNeeded: true });
  // Drops the questions asked during both checks, so that only those on the timer are counted.
  workflow.getCheck.mockClear();
  await vi.advanceTimersByTimeAsync(40_000);
  // Both checks called `ask`, the failed one too. Two questions in 40 seconds show that a single
  // timer runs; two timers would make four.
  expect(workflow.getCheck).toHaveBeenCalledTimes(2);
});
