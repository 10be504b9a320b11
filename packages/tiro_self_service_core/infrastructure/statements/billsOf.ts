/*
 * Lists, details and downloads the bills of an account through endpoints that the caller supplies
 * as `open`. The local helper ask opens them and hands them to the actual call, all inside
 * attemptStatement, so the outcome is a Result. List entries become domain bills in toBill and are
 * sorted by period, and that same period identifies a bill in detail and download.
 */
import type { ServiceLocator } from 'sarvo_core';
import { toLocal } from 'sarvo_shared_core';
import type { BillsAndStatementsResponse } from 'selfcareapi/documents';
import type { BillAndStatement, BillAndStatementDetail } from '../../domain/statements/Bill.ts';
import type { BillEndpoints, OpenCalls } from '../calls/ProductCalls.ts';
import { attemptStatement } from './attemptStatement.ts';
import { newestFirst, toPeriod } from './billingPeriods.ts';

/** The monthly bills of one account. */
export function billsOf(locator: ServiceLocator, open: OpenCalls<'bills'>, accountNumber: string) {
  // Opening happens inside the attempted function, so a failure to open ends as 'failed' just like
  // a failed request. `open` is called again for every request; nothing is kept here between them.
  const ask = <T>(call: (bills: BillEndpoints) => Promise<T>) =>
    attemptStatement(locator, async () => call((await open(locator)).bills));
  return {
    list: () =>
      ask(async (bills): Promise<readonly BillAndStatement[]> => {
        const reply = await bills.list({ accountNumber });
        // An account without bills may answer 204, which is not read; the default then gives an
        // empty list.
        const { billsAndStatementsList = [] } = reply.status === 204 ? {} : reply.read();
        return billsAndStatementsList
          .flatMap(toBill)
          .toSorted((a, b) => newestFirst(a.billingPeriod, b.billingPeriod));
      }),
    detail: ({ billingPeriod }: BillAndStatement) =>
      ask(async (bills): Promise<BillAndStatementDetail> => {
        const reply = await bills.detail({ accountNumber, ...billingPeriod });
        const { billingDate, dueDate, ...rest } = reply.read();
        return {
          ...rest,
          billingDate: billingDate && toLocal(billingDate),
          dueDate: dueDate && toLocal(dueDate),
        };
      }),
    download: ({ billingPeriod }: BillAndStatement) =>
      ask((bills) => bills.download({ accountNumber, ...billingPeriod })),
  };
}

type BillReply = NonNullable<BillsAndStatementsResponse['billsAndStatementsList']>[number];

function toBill({ billingPeriod, dueDate, paidDate, amount, chip }: BillReply): BillAndStatement[] {
  const period = toPeriod(billingPeriod);
  // Entries without a usable period vanish in flatMap, since detail and download spread the period
  // into their request.
  if (period === undefined) return [];
  return [
    {
      billingPeriod: period,
      dueDate: dueDate && toLocal(dueDate),
      paidDate: paidDate && toLocal(paidDate),
      amount,
      chip,
    },
  ];
}
