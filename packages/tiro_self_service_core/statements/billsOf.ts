/*
 * Lists the monthly bills of an account, fetches the detail of one and downloads its document.
 * Each request goes through ask, which picks the bills endpoints and leaves failures to
 * attemptStatement. Detail and download take a bill from the list, because its billing period is
 * what identifies it to the endpoints.
 */
import type { Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { Failure, having } from 'sarvo_shared_core';
import type { BillsAndStatementsResponse } from 'selfcareapi/documents';
import type { BillEndpoints, OpenCalls } from '../products/ProductCalls.ts';
import { contentOf, orElse } from '../products/replyContent.ts';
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
        const content = contentOf(await bills.list({ accountNumber }));
        // No content, as with status 204, means that the account has no bills. Content without its
        // list is a different case and fails at having.
        if (!content) return [];
        const { billsAndStatementsList } = having(content, 'billsAndStatementsList');
        return billsAndStatementsList
          .flatMap(toBill)
          .toSorted((a, b) => newestFirst(a.billingPeriod, b.billingPeriod));
      }),
    detail: async ({ billingPeriod }: BillAndStatement): Promise<Result<BillAndStatementDetail, unknown>> => {
      const found = await ask(async (bills) =>
        contentOf(await bills.detail({ accountNumber, ...billingPeriod })),
      );
      // Unlike a list, a detail can't be empty: missing content becomes a failure here.
      return found.andThen(orElse(Failure('unexpected')));
    },
    download: ({ billingPeriod }: BillAndStatement) =>
      ask((bills) => bills.download({ accountNumber, ...billingPeriod })),
  };
}

export const billsOf = (di: ServiceLocator, calls: OpenCalls<'bills'>, accountNumber: string) =>
  billRepository(statementServices(di, calls), accountNumber);

type BillReply = NonNullable<BillsAndStatementsResponse['billsAndStatementsList']>[number];

/**
 * Gives an array so that flatMap can drop a bill: one without both bounds of its period yields []
 * and vanishes from the list, while another keeps its remaining fields and gets a converted
 * period.
 */
function toBill({ billingPeriod, ...bill }: BillReply): BillAndStatement[] {
  const period = toPeriod(billingPeriod);
  return period ? [{ ...bill, billingPeriod: period }] : [];
}
