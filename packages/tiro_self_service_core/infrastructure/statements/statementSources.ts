/*
 * Lists and downloads the monthly statements of an account, for the products in the endpoints
 * table. statementsOf picks the product's API and runs its calls through attemptStatement. A
 * statement is known here by its billing period alone: list returns periods, and download takes
 * one of them back.
 */
import type { ServiceLocator } from 'sarvo_core';
import { BNPLApi } from 'selfcareapi/bnpl';
import { CreditCardApi } from 'selfcareapi/creditCard';
import type { StatementListResponse } from 'selfcareapi/documents';
import type { BillingPeriod } from '../../domain/statements/Bill.ts';
import { attemptStatement } from './attemptStatement.ts';
import { newestFirst, toPeriod } from './billingPeriods.ts';

type Account = { readonly accountNumber: string };

interface StatementEndpoints {
  list(account: Account): Promise<StatementListResponse>;
  download(statement: Account & BillingPeriod): Promise<ArrayLike<number>>;
}

/**
 * The keys of this table define StatementProduct, because `satisfies` checks the shape but keeps
 * the exact keys. Both entries must offer the same two calls, whatever the API's own method names.
 */
const endpoints = {
  creditCard: (locator) => {
    const api = locator.get(CreditCardApi);
    return {
      list: (account) => api.v2CreditCardAccountNumberStatementListGet(account),
      download: (statement) => api.v2CreditCardAccountNumberStatementDownloadGet(statement),
    };
  },
  bnpl: (locator) => {
    const api = locator.get(BNPLApi);
    return {
      list: (account) => api.v2BnplAccountNumberStatementListGet(account),
      download: (statement) => api.v2BnplAccountNumberStatementDownloadGet(statement),
    };
  },
} satisfies Record<string, (locator: ServiceLocator) => StatementEndpoints>;

/** Products whose customers get a statement each month. */
export type StatementProduct = keyof typeof endpoints;

export function statementsOf(locator: ServiceLocator, product: StatementProduct, accountNumber: string) {
  const { list, download }: StatementEndpoints = endpoints[product](locator);
  return {
    list: () =>
      attemptStatement(locator, async (): Promise<readonly BillingPeriod[]> => {
        const { statements = [] } = await list({ accountNumber });
        // `?? []` makes flatMap drop entries for which toPeriod finds no period. Entries for
        // March, June without an end, and May come out as May, March.
        return statements.flatMap((entry) => toPeriod(entry) ?? []).toSorted(newestFirst);
      }),
    download: (period: BillingPeriod) =>
      attemptStatement(locator, () => download({ accountNumber, ...period })),
  };
}
