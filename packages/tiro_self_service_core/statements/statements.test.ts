/*
 * Checks how the bill and statement repositories turn replies into lists, with hand-made endpoints
 * in place of the network. The cases cover order, entries without a full period, an account that
 * has nothing, and a reply that lacks its list.
 */
import { Decimal } from 'decimal.js';
import { parseDateTime } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { billRepository } from './billsOf.ts';
import { statementRepository } from './statementsOf.ts';

const logger = recordingLogger();

const period = (month: string) => ({
  periodStart: parseDateTime(`2026-${month}-01T00:00:00`),
  periodEnd: parseDateTime(`2026-${month}-28T00:00:00`),
});

test('the newest statement comes first, and one without a period can not be opened', async () => {
  // June has no end and is dropped, though it would be the newest. March stands before May, so the
  // expected [5, 3] also proves the sorting.
  const statements = [period('03'), { periodStart: period('06').periodStart }, period('05')];
  const endpoints = { list: async () => ({ statements }), download: async () => [] };
  const list = await statementRepository(
    { open: async () => ({ statements: endpoints }), logger },
    '7',
  ).list();
  expect(list._unsafeUnwrap().map(({ periodStart }) => periodStart.month)).toEqual([5, 3]);
});

test('an account without bills has an empty list', async () => {
  const billsAndStatementsList = [{ billingPeriod: period('02'), amount: new Decimal(5) }, {}];
  // Each call to list takes the next reply: first the 204, then the one with bills. The two
  // expectations below must keep that order. The second reply also holds an entry {} without a
  // period, which must not show up.
  const replies = [{ status: 204 }, { status: 200, read: () => ({ billsAndStatementsList }) }];
  const bills = { list: async () => replies.shift() } as never;
  const { list } = billRepository({ open: async () => ({ bills }), logger }, '7');
  expect((await list())._unsafeUnwrap()).toEqual([]);
  expect((await list())._unsafeUnwrap()).toMatchObject([{ amount: new Decimal(5) }]);
});

test('a reply without its list does not pass for an account that has none', async () => {
  const open = async () =>
    ({
      statements: { list: async () => ({}) },
      bills: { list: async () => ({ status: 200, read: () => ({}) }) },
    }) as never;
  // An empty list here would tell customers that they have no statements when the reply was in
  // fact broken.
  expect((await statementRepository({ open, logger }, '7').list()).isErr()).toBe(true);
  expect((await billRepository({ open, logger }, '7').list()).isErr()).toBe(true);
});
