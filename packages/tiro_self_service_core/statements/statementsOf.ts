/*
 * Lists the monthly statements of an account and downloads the document of one. Both go through
 * ask, which picks the statements endpoints and turns failures into a Result by way of
 * attemptStatement. A period from the list is all that download needs beside the account number.
 */
import type { ServiceLocator } from 'sarvo_core';
import { having } from 'sarvo_shared_core';
import type { OpenCalls, StatementEndpoints } from '../products/ProductCalls.ts';
import { attemptStatement, type StatementServices, statementServices } from './attemptStatement.ts';
import type { BillingPeriod } from './Bill.ts';
import { newestFirst, toPeriod } from './billingPeriods.ts';

/** The monthly statements of one account. */
export function statementRepository(services: StatementServices<'statements'>, accountNumber: string) {
  const ask = <T>(call: (statements: StatementEndpoints) => Promise<T>) =>
    attemptStatement(services, ({ statements }) => call(statements));
  return {
    list: () =>
      ask(async (endpoints): Promise<readonly BillingPeriod[]> => {
        const { statements } = having(await endpoints.list({ accountNumber }), 'statements');
        // An entry without both bounds gives undefined, then [], which flatMap leaves out.
        return statements.flatMap((entry) => toPeriod(entry) ?? []).toSorted(newestFirst);
      }),
    download: (period: BillingPeriod) => ask((endpoints) => endpoints.download({ accountNumber, ...period })),
  };
}

export const statementsOf = (di: ServiceLocator, calls: OpenCalls<'statements'>, accountNumber: string) =>
  statementRepository(statementServices(di, calls), accountNumber);
