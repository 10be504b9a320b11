/*
 * Drives `QrScanner` with stubbed services that write each screen or problem to one list, `shown`,
 * so a test can compare what the customer meets, in order. The stubs resolve at once, as if the
 * customer came straight back. Tests about time use a fake clock.
 */
import { Decimal } from 'decimal.js';
import { err, ok } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { afterEach, expect, test, vi } from 'vitest';
import type { QrTransaction } from '../domain/qr/QrPayment.ts';
import { QrScanner } from './QrScanner.ts';

// Runs after failed tests too, so a fake clock does not leak into the next one.
afterEach(() => void vi.useRealTimers());

const link = 'tiro://qr?channel=KIVO&transid=7&partnercusid=a&sourcesystem=b';
/**
 * A shop's code carries the app link URL-encoded in `af_dp`; `open` takes the bare link.
 */
const code = `https://link.example/?af_dp=${encodeURIComponent(link)}`;
const amount = { amount: new Decimal(5), currency: 'VND' };

interface Situation {
  readonly state?: QrTransaction['state'] | 'unreachable';
  readonly account?: string | 'unreachable';
  /** What an application for an account brings. */
  readonly newAccount?: string;
  /** Each time that something has gone wrong. */
  readonly triesAgain?: boolean[];
}

/**
 * By default the order is payable, the customer has no account and gets none, and nobody tries
 * again.
 */
function open({ state = 'payable', account, newAccount, triesAgain = [] }: Situation = {}) {
  const shown: string[] = [];
  const scanner: QrScanner = new QrScanner({
    repository: {
      // Gives back the id it was asked for, so the 7 in `shown` proves that it was read from the
      // code.
      getTransaction: async (transactionId) =>
        state === 'unreachable'
          ? err(Failure('unexpected'))
          : ok({ transactionId, state, merchantName: '', finalAmount: amount, originalFinalAmount: amount }),
    },
    account: {
      find: async () => (account === 'unreachable' ? err(Failure('unexpected')) : ok(account)),
      findNew: async () => ok(newAccount),
    },
    openOnboarding: async () => shown.push('onboarding'),
    openSummary: async ({ transaction, contractNumber }) =>
      shown.push(`${transaction.transactionId} paid by ${contractNumber}`),
    tell: async (problem) => {
      shown.push(problem);
      // Uses up one answer per problem, and then declines.
      return triesAgain.shift() ?? false;
    },
  });
  return { scanner, shown };
}

test.each<[string, Situation, string, readonly string[]]>([
  ['an order is shown to whoever can pay it', { account: '1' }, code, ['7 paid by 1']],
  ['who has no account gets one, and goes on', { newAccount: '2' }, code, ['onboarding', '7 paid by 2']],
  ['who wants none stays at the scanner', {}, code, ['onboarding']],
  ['offline, nobody is offered an account', { account: 'unreachable' }, code, ['systemError']],
  ['an order that came too late', { account: '1', state: 'expired' }, code, ['expired']],
  ['an order that is paid already', { account: '1', state: 'invalid' }, code, ['invalid']],
  ['any other code', { account: '1' }, 'WIFI:S:shop;;', ['invalid']],
])('%s', async (_, situation, text, shown) => {
  const opened = open(situation);
  // The second read is ignored, because the first leaves `looking` before it waits for anything.
  // Otherwise each screen would be listed twice.
  await Promise.all([opened.scanner.read(text), opened.scanner.read(text)]);
  expect(opened.shown).toEqual(shown);
  expect(opened.scanner.state).toBe('looking');
});

test('a code that stays in the picture does not open its order again', async () => {
  vi.useFakeTimers();
  const { scanner, shown } = open({ account: '1' });
  // Each read renews the time the code was last seen, so nine seconds in view never reach the
  // limit of three. The last read is at 8 s and the next at 14 s, a gap of six, so the order opens
  // again.
  for (let second = 0; second < 9; second++) {
    await scanner.read(code);
    vi.advanceTimersByTime(1000);
  }
  expect(shown).toHaveLength(1);
  vi.advanceTimersByTime(5000);
  await scanner.read(code);
  expect(shown).toHaveLength(2);
});

test('who tries again after a lost connection is led to the same order, also from a link', async () => {
  const { scanner, shown } = open({ account: '1', state: 'unreachable', triesAgain: [true, true] });
  await scanner.open(link);
  // Two retries were queued, so the third problem is declined and the scanner goes back to
  // `looking`.
  expect(shown).toEqual(['systemError', 'systemError', 'systemError']);
  expect(scanner.state).toBe('looking');
});

test('an order that could not be paid is looked up once more by who scans it again, and not by who leaves it', async () => {
  vi.useFakeTimers();
  const { scanner, shown } = open({ account: '1', state: 'expired', triesAgain: [true, false] });
  // Phones tell of a code many times a second.
  for (let times = 0; times < 5; times++) await scanner.read(code);
  expect(shown).toEqual(['expired']);
  // At 1 s the pause after trying again is over and the order is looked up a second time. The
  // customer then declines, so the reads at 2, 3 and 4 s count as the same code still in view.
  for (let second = 0; second < 4; second++) {
    vi.advanceTimersByTime(1000);
    await scanner.read(code);
  }
  expect(shown).toEqual(['expired', 'expired']);
});

test('after a lost connection, the same code is tried again', async () => {
  const { scanner, shown } = open({ account: '1', state: 'unreachable' });
  await scanner.read(code);
  // A system error does not mark the code as done, so it need not leave the picture first.
  await scanner.read(code);
  expect(shown).toEqual(['systemError', 'systemError']);
});

test('who has left the scanner is not led to the order', async () => {
  const { scanner, shown } = open({ account: '1' });
  const reading = scanner.read(code);
  // Closes while the account is still being looked up; the scanner checks for this before it opens
  // anything.
  scanner.close();
  await reading;
  expect(shown).toEqual([]);
});
