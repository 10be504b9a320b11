/*
 * Runs the repository against a back-end that gives one fixed reply, so that the sending of a
 * call, the mapping of its reply and the telling of failures are tested together. Each test opens
 * its own repository and looks at the result, at the log or at the body that was sent.
 */
import { Decimal } from 'decimal.js';
import { parseJson } from 'sarvo_http';
import { Temporal } from 'temporal-polyfill';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { contractNumberOf } from '../domain/contracts/contractNumberOf.ts';
import { repaymentRepository } from './repaymentRepository.ts';

/**
 * The reply is written as JSON text and parsed by `parseJson`, so a test can hold a reply that no
 * typed object would allow, such as a due date that is no date.
 */
function open(reply: string, status = 200) {
  const { di, backEnd, logger } = testServices(() => ({ status, body: parseJson(reply) }));
  return { repository: repaymentRepository(di), backEnd, log: logger.lines };
}

const loan = (contractNumber: string, dueDate?: string) => ({ contractNumber, dueDate });

// The revolving contract 9, due on 2024-04-20, is added to both rows. In the first it falls
// between loan 2 (April 1) and loan 1 (May 10). In the second, loan 2 has no date, and that alone
// leaves the whole list as the back-end gave it, loans before revolving contracts, though loan 3
// is due before loan 1.
test.each([
  ['what is due first', [loan('1', '2024-05-10'), loan('2', '2024-04-01')], ['2', '9', '1']],
  [
    'none before one without a date',
    [loan('1', '2024-05-10'), loan('2'), loan('3', '2024-04-01')],
    ['1', '2', '3', '9'],
  ],
])('of all contracts comes %s', async (_, loanContracts, order) => {
  const revolvingContracts = [{ accountNumber: '9', dueDate: '2024-04-20' }];
  const { repository } = open(JSON.stringify({ loanContracts, revolvingContracts }));
  const contracts = await repository.getContracts();
  expect(contracts._unsafeUnwrap().map(contractNumberOf)).toEqual(order);
});

test('an unreadable reply is told to the log, a refusal is not', async () => {
  // The reply arrives with status 200 and fails only when "soon" is mapped to a date. That the
  // result is still a failure, and not a rejected promise, shows that the mapping runs inside the
  // guarded call.
  const unreadable = open('{"loanContracts":[{"contractNumber":"1","dueDate":"soon"}]}');
  expect((await unreadable.repository.getContracts())._unsafeUnwrapErr().case).toBe('unexpected');
  expect(unreadable.log).toHaveLength(1);
  const refused = open('{}', 404);
  expect((await refused.repository.getContracts())._unsafeUnwrapErr().case).toBe('notFound');
  expect(refused.log).toEqual([]);
});

test('a promise is sent with the customer’s own time, and its status comes back', async () => {
  const { repository, backEnd } = open('{"status":"REJECTED"}');
  // A date without a zone: 09:30 must go out as 09:30, with milliseconds and without an offset or
  // a shift to UTC.
  const promiseDate = Temporal.PlainDateTime.from('2027-01-03T09:30:00');
  // The half shows that a promised amount is sent as it is, not cut to a whole number.
  const promise = { entityId: '7', promiseDate, promiseAmount: new Decimal(60_000.5) };
  expect((await repository.submitPtpEvaluation(promise))._unsafeUnwrap().status).toBe('rejected');
  expect(backEnd.mock.lastCall?.[0].body).toEqual({
    kind: 'json',
    value: { entityId: '7', promiseDate: '2027-01-03T09:30:00.000', promiseAmount: 60_000.5 },
  });
});
