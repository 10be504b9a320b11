/*
 * Tests the lists of statementsOf and billsOf against stubbed APIs: their order, the dropping of
 * entries without a full period, and the empty reply. The stubs are registered in a fresh
 * ServiceLocator for each test, so nothing carries over.
 */
import { Decimal } from 'decimal.js';
import { ServiceLocator } from 'sarvo_core';
import { Logger, parseDateTime } from 'sarvo_shared_core';
import { CreditCardApi } from 'selfcareapi/creditCard';
import { VastroApi } from 'selfcareapi/vastro';
import { expect, test } from 'vitest';
import { billsOf } from './billSources.ts';
import { statementsOf } from './statementSources.ts';

function locatorWith(): ServiceLocator {
  const di = new ServiceLocator();
  // attemptStatement looks up a Logger on every call, so one has to be registered even though
  // these tests expect no failure.
  di.registerSingleton(Logger, {} as Logger);
  return di;
}

const period = (month: string) => ({
  periodStart: parseDateTime(`2026-${month}-01T00:00:00`),
  periodEnd: parseDateTime(`2026-${month}-28T00:00:00`),
});

test('the newest statement comes first, and one without a period can not be opened', async () => {
  const di = locatorWith();
  // The June entry has a start but no end. It would come first if it were kept, so its absence
  // from [5, 3] shows that it was dropped.
  const statements = [period('03'), { periodStart: period('06').periodStart }, period('05')];
  di.registerSingleton(CreditCardApi, {
    v2CreditCardAccountNumberStatementListGet: async () => ({ statements }),
  } as never);
  const list = await statementsOf(di, 'creditCard', '7').list();
  expect(list._unsafeUnwrap().map(({ periodStart }) => periodStart.month)).toEqual([5, 3]);
});

test('an account without bills has an empty list', async () => {
  const di = locatorWith();
  const billsAndStatementsList = [{ billingPeriod: period('02'), amount: new Decimal(5) }, {}];
  // shift hands out one reply per call, so the 204 must be asked for first. It has no read
  // function, which would make any attempt to read it fail.
  const replies = [{ status: 204 }, { status: 200, read: () => ({ billsAndStatementsList }) }];
  di.registerSingleton(VastroApi, {
    v2VastroAccountNumberBillsAndStatementsGet: async () => replies.shift(),
  } as never);
  const { list } = billsOf(di, 'vastro', '7');
  expect((await list())._unsafeUnwrap()).toEqual([]);
  expect((await list())._unsafeUnwrap()).toMatchObject([{ amount: new Decimal(5) }]);
});
