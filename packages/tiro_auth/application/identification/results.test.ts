/*
 * Runs both verifications against a repository that has just the one method each of them calls.
 * Fake timers let seconds pass at once, and advancing them asynchronously lets the awaited replies
 * arrive between two waits. The tests look at when the back-end is asked, how often, and which
 * case ends the asking.
 */
import { err, ok } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type {
  AuthenticationAuthenticateResultResponse,
  AuthenticationIdentifyResultResponse,
} from '../../domain/authenticationResponses.ts';
import { authenticateVerification, identifyVerification } from './results.ts';

// They have to be in place before a verification is created, since its constructor already starts
// the first wait.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const nextSteps = { retry: true, escape: false, identify: false, helpdesk: false };
/**
 * Without an argument the result is undefined, which stands for a back-end that has not decided
 * yet.
 */
const authenticated = (result?: AuthenticationAuthenticateResultResponse['result']) =>
  ok({ result, loginSessionId: 'login', allowedNextSteps: nextSteps });
const identified = (reply: Partial<AuthenticationIdentifyResultResponse>) =>
  ok({ result: undefined, loginSessionId: undefined, callAgainInterval: undefined, ...reply });

// Each row holds the number of undecided replies and the reply after them, then the expected case
// and number of calls. Five undecided replies leave room for the sixth to approve. With nine, the
// sixth is still undecided, and as 6 < 6 does not hold, the outcome is `failed`.
test.each([
  ['a decision in the sixth reply still counts', [5, authenticated('approved')], 'approved', 6],
  ['nobody waits for longer', [9, authenticated('approved')], 'failed', 6],
  ['a refusal names what else can be done', [0, authenticated('notApproved')], 'notApproved', 1],
  ['a lost connection ends it', [0, err(Failure('unexpected'))], 'failed', 1],
] as const)('recognising a customer: %s', async (_, [undecided, last], outcome, asked) => {
  const authenticationAuthenticateResult = vi.fn(async () => last);
  for (let i = 0; i < undecided; i++)
    authenticationAuthenticateResult.mockResolvedValueOnce(authenticated() as typeof last);
  const cubit = authenticateVerification({ authenticationAuthenticateResult }, 'session');
  // Six attempts one second apart are over after six seconds. The rest of the twenty would bring a
  // surplus call to light.
  await vi.advanceTimersByTimeAsync(20_000);
  expect([cubit.state?.case, authenticationAuthenticateResult.mock.calls.length]).toEqual([outcome, asked]);
});

test('documents are asked after when the back-end says so, with the attempts counted', async () => {
  const authenticationIdentifyResultGet = vi
    .fn(async () => identified({}))
    .mockResolvedValueOnce(identified({ callAgainInterval: 3 }));
  const cubit = identifyVerification({ authenticationIdentifyResultGet }, 'session', 5);
  // The first question comes after 5 seconds and the second 3 seconds later, at 8: at 7.9 there is
  // one call, at 8.1 there are two. The second reply has neither an interval nor a result, which
  // means that people look at the documents.
  await vi.advanceTimersByTimeAsync(7_900);
  expect(authenticationIdentifyResultGet.mock.calls).toEqual([[1, 'session']]);
  await vi.advanceTimersByTimeAsync(200);
  expect(authenticationIdentifyResultGet.mock.lastCall).toEqual([2, 'session']);
  expect(cubit.state?.case).toBe('manualDeduplication');
});

test('a back-end that wants to be asked again at once is not flooded', async () => {
  const authenticationIdentifyResultGet = vi.fn(async () => identified({ callAgainInterval: 0 }));
  identifyVerification({ authenticationIdentifyResultGet }, 'session', 0);
  // The interval of 0 is raised to one second, but the first wait of 0 is not: questions go out at
  // 0, 1, 2 and 3 seconds, which makes four.
  await vi.advanceTimersByTimeAsync(3_500);
  expect(authenticationIdentifyResultGet).toHaveBeenCalledTimes(4);
});

test('who leaves asks no more', async () => {
  const authenticationIdentifyResultGet = vi.fn(async () => identified({ callAgainInterval: 1 }));
  const cubit = identifyVerification({ authenticationIdentifyResultGet }, 'session', 1);
  // Asked once at 1 second, and due again at 2: closing at 1.5 falls into the wait.
  await vi.advanceTimersByTimeAsync(1_500);
  cubit.close();
  await vi.advanceTimersByTimeAsync(5_000);
  expect(authenticationIdentifyResultGet).toHaveBeenCalledOnce();
});
