/*
 * Checks how BankAnalysisCubit waits, with fake timers in place of its ten-second period. `open`
 * scripts the back-end's answers, one for each call, and the tests move the clock to see what the
 * cubit shows and how often it asks.
 */
import { err, ok } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { BankAnalysis } from '../domain/BankAnalysis.ts';
import { BankAnalysisCubit } from './BankAnalysisCubit.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const bank = { bankCode: 'TARB', bankName: 'Tarang Bank', bankBranchSyncCode: undefined };
const verified: BankAnalysis = {
  status: 'verified',
  account: { bank, accountNumber: '501', holderName: 'ASHA RAO' },
};

function open(...answers: readonly (BankAnalysis['status'] | 'none at all')[]) {
  const getAnalysis = vi.fn(async () => {
    // The current call is already counted, hence the minus one. Once the script runs out, the
    // answer is `verified`.
    const status = answers[getAnalysis.mock.calls.length - 1] ?? 'verified';
    if (status === 'none at all') return err(Failure('unexpected'));
    return ok(status === 'verified' ? verified : { status });
  });
  return { cubit: new BankAnalysisCubit({ getAnalysis }, 'A1'), getAnalysis };
}

test('a firm that is done with the customer is waited for, also while the back-end does not answer', async () => {
  const { cubit, getAnalysis } = open('open', 'running', 'none at all');
  await cubit.wait(true);
  // Asked at 0, 10 and 20 seconds, so the third answer, the missing one, has just come in.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(cubit.state).toEqual({ isUnreachable: true, analysis: undefined });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(cubit.state).toEqual({ isUnreachable: false, analysis: verified });
  // The fourth call, at 30 seconds, brings `verified` and ends the polling. The rest of the minute
  // adds none.
  expect(getAnalysis).toHaveBeenCalledTimes(4);
});

test('whoever left the page of the firm waits for nothing, and nobody asks once the screen has gone', async () => {
  const left = open('open');
  await left.cubit.wait(false);
  expect(left.cubit.state.analysis).toEqual({ status: 'open' });

  const gone = open('running');
  await gone.cubit.wait(true);
  gone.cubit.close();
  await vi.advanceTimersByTimeAsync(60_000);
  // The one call is that of `wait`: closing the cubit cancels the next.
  expect(gone.getAnalysis).toHaveBeenCalledTimes(1);
});
