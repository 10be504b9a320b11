/*
 * Lists and downloads the statements of an account through endpoints that `open` supplies. Both go
 * through ask, which opens the endpoints inside attemptStatement, so trouble with opening also
 * ends as 'failed'.
 */
import type { ServiceLocator } from 'sarvo_core';
import type { BillingPeriod } from '../../domain/statements/Bill.ts';
import type { OpenCalls, StatementEndpoints } from '../calls/ProductCalls.ts';
import { attemptStatement } from './attemptStatement.ts';
import { newestFirst, toPeriod } from './billingPeriods.ts';

/** The monthly statements of one account. */
export function statementsOf(locator: ServiceLocator, open: OpenCalls<'statements'>, accountNumber: string) {
  const ask = <T>(call: (statements: StatementEndpoints) => Promise<T>) =>
    attemptStatement(locator, async () => call((await open(locator)).statements));
  return {
    list: () =>
      ask(async (endpoints): Promise<readonly BillingPeriod[]> => {
        const { statements = [] } = await endpoints.list({ accountNumber });
        // Entries without a period are dropped before sorting, as newestFirst compares periods and
        // download needs one.
        return statements.flatMap((entry) => toPeriod(entry) ?? []).toSorted(newestFirst);
      }),
    download: (period: BillingPeriod) => ask((endpoints) => endpoints.download({ accountNumber, ...period })),
  };
}
