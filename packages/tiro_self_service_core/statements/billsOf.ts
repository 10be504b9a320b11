import type { ServiceLocator } from 'sarvo_core';
import type { BillsAndStatementsResponse } from 'selfcareapi/documents';
import type { BillEndpoints, OpenCalls } from '../products/ProductCalls.ts';
import { attemptStatement, type StatementServices, statementServices } from './attemptStatement.ts';
import type { BillAndStatement, BillAndStatementDetail } from './Bill.ts';
import { newestFirst, toPeriod } from './billingPeriods.ts';

/** The monthly bills of one account. */
export function billRepository(services: StatementServices<'bills'>, accountNumber: string) {
  const ask = <T>(call: (bills: BillEndpoints) => Promise<T>) =>
    attemptStatement(services, ({ bills }) => call(bills));
  return {
    list: () =>
      ask(async (bills): Promise<readonly BillAndStatement[]> => {
        const reply = await bills.list({ accountNumber });
        const { billsAndStatementsList = [] } = reply.status === 204 ? {} : reply.read();
        return billsAndStatementsList
          .flatMap(toBill)
          .toSorted((a, b) => newestFirst(a.billingPeriod, b.billingPeriod));
      }),
    detail: ({ billingPeriod }: BillAndStatement) =>
      ask(async (bills): Promise<BillAndStatementDetail> => {
        const reply = await bills.detail({ accountNumber, ...billingPeriod });
        return reply.read();
      }),
    download: ({ billingPeriod }: BillAndStatement) =>
      ask((bills) => bills.download({ accountNumber, ...billingPeriod })),
  };
}

export const billsOf = (di: ServiceLocator, calls: OpenCalls<'bills'>, accountNumber: string) =>
  billRepository(statementServices(di, calls), accountNumber);

type BillReply = NonNullable<BillsAndStatementsResponse['billsAndStatementsList']>[number];

function toBill({ billingPeriod, ...bill }: BillReply): BillAndStatement[] {
  const period = toPeriod(billingPeriod);
  return period ? [{ ...bill, billingPeriod: period }] : [];
}
