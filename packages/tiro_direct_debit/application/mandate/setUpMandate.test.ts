/*
 * Checks how setting up a mandate ends, given what the customer reports and what the lender hears.
 * Fakes stand in for the repository, the bank visit and the pause, and the outcome is boiled down
 * to one string for the table below.
 */
import { err, ok } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import type { EMandateStatus } from 'selfcareapi/directDebit';
import { expect, test } from 'vitest';
import { setUpMandate } from './setUpMandate.ts';

type Heard = EMandateStatus | 'nothing' | 'another';

/** What the customer says when they come back from the bank, and what the lender hears from there, time after time. */
async function setUp(says: boolean | undefined | Error | 'I am gone', ...heard: readonly Heard[]) {
  const rest = [...heard];
  const result = await setUpMandate(
    {
      repository: {
        begin: async () => ok({ eMandateId: 'm1', status: 'waiting', vendor: 'V' }),
        async getLatest() {
          // Answers are used up in order, but the last one stays for each further question,
          // however often the code asks.
          const status = (rest.length > 1 ? rest.shift() : rest[0]) ?? 'nothing';
          if (status === 'nothing') return err(Failure('unexpected'));
          // A submitted mandate under another id than the begun m1 must not pass for this one.
          return ok(
            status === 'another'
              ? { eMandateId: 'm2', status: 'submitted', vendor: 'V' }
              : { eMandateId: 'm1', status, vendor: 'V' },
          );
        },
      },
      mayOpen: async () => says !== 'I am gone',
      async visitBank() {
        if (says instanceof Error) throw says;
        return says === 'I am gone' ? undefined : says;
      },
      // Resolves at once, so repeated asking takes no real time.
      pause: async () => {},
      logger: recordingLogger(),
    },
    '65',
    { account: {} as never, authMode: 'SI-NB' },
  );
  return result.match(
    (vendor) => `set up by ${vendor}`,
    (failure) => failure.case,
  );
}

// The lender's word outweighs the customer's: a no with submitted is still set up. While the
// lender keeps waiting, a yes ends unanswered and a no ends refused.
test.each([
  [true, ['submitted'], 'set up by V'],
  [true, ['waiting', 'nothing', 'submitted'], 'set up by V'],
  [false, ['submitted'], 'set up by V'],
  [false, ['waiting'], 'refused'],
  ['I am gone', ['waiting'], 'notOpened'],
  // The bank's page is still open.
  [undefined, ['waiting'], 'unanswered'],
  [undefined, ['submitted'], 'set up by V'],
  [true, ['refused'], 'refused'],
  [new Error('no SDK'), ['waiting'], 'refused'],
  [true, ['waiting'], 'unanswered'],
  [false, ['nothing'], 'unanswered'],
  [true, ['another'], 'unanswered'],
] as const)('the customer says %s, the lender hears %j: %s', async (says, heard, end) =>
  expect(await setUp(says, ...heard)).toBe(end),
);
