/*
 * Fetches the bills of an account and turns the back-end's replies into domain values. billsOf
 * picks the API of a product from the endpoints table and runs its calls through attemptStatement,
 * so callers get a Result that is either the value or 'failed'. A list goes through toBill, which
 * drops entries without a usable period and makes dates local, and is then sorted by period. That
 * period is also what detail and download send to name the bill they want.
 */
import type { RawReply } from 'sarvo_api';
import type { ServiceLocator } from 'sarvo_core';
import { toLocal } from 'sarvo_shared_core';
import { CreditCardApi } from 'selfcareapi/creditCard';
import type { BillDetailResponse, BillsAndStatementsResponse } from 'selfcareapi/documents';
import { VastroApi } from 'selfcareapi/vastro';
import type {
  BillAndStatement,
  BillAndStatementDetail,
  BillingPeriod,
} from '../../domain/statements/Bill.ts';
import { attemptStatement } from './attemptStatement.ts';
import { newestFirst, toPeriod } from './billingPeriods.ts';

type Account = { readonly accountNumber: string };

interface BillEndpoints {
  list(account: Account): Promise<RawReply<BillsAndStatementsResponse>>;
  detail(bill: Account & BillingPeriod): Promise<RawReply<BillDetailResponse>>;
  download(bill: Account & BillingPeriod): Promise<ArrayLike<number>>;
}

/**
 * `satisfies` checks the entries without widening the table to any string key, so BillProduct is
 * exactly 'creditCard' or 'vastro'. A product added here is accepted by billsOf at once.
 */
const endpoints = {
  creditCard: (locator) => {
    const api = locator.get(CreditCardApi);
    return {
      list: (account) => api.v2CreditCardAccountNumberBillsAndStatementsGet(account),
      detail: (bill) => api.v2CreditCardAccountNumberBillsAndStatementsBillDetailGet(bill),
      download: (bill) => api.v2CreditCardAccountNumberBillsAndStatementsDownloadGet(bill),
    };
  },
  vastro: (locator) => {
    const api = locator.get(VastroApi);
    return {
      list: (account) => api.v2VastroAccountNumberBillsAndStatementsGet(account),
      detail: (bill) => api.v2VastroAccountNumberBillsAndStatementsBillDetailGet(bill),
      download: (bill) => api.v2VastroAccountNumberBillsAndStatementsDownloadGet(bill),
    };
  },
} satisfies Record<string, (locator: ServiceLocator) => BillEndpoints>;

/** Products whose customers get a bill each month. */
export type BillProduct = keyof typeof endpoints;

export function billsOf(locator: ServiceLocator, product: BillProduct, accountNumber: string) {
  // The three functions are arrows that close over their api object, so they can be taken apart
  // here without losing `this`.
  const { list, detail, download }: BillEndpoints = endpoints[product](locator);
  return {
    list: () =>
      attemptStatement(locator, async (): Promise<readonly BillAndStatement[]> => {
        const reply = await list({ accountNumber });
        // A 204 is not read and counts as an empty list, as does a body that lacks
        // billsAndStatementsList.
        const { billsAndStatementsList = [] } = reply.status === 204 ? {} : reply.read();
        return billsAndStatementsList
          .flatMap(toBill)
          .toSorted((a, b) => newestFirst(a.billingPeriod, b.billingPeriod));
      }),
    detail: ({ billingPeriod }: BillAndStatement) =>
      attemptStatement(locator, async (): Promise<BillAndStatementDetail> => {
        const reply = await detail({ accountNumber, ...billingPeriod });
        // The two dates are taken out so that their local versions replace them, while the other
        // fields pass through unchanged. A missing date stays missing.
        const { billingDate, dueDate, ...rest } = reply.read();
        return {
          ...rest,
          billingDate: billingDate && toLocal(billingDate),
          dueDate: dueDate && toLocal(dueDate),
        };
      }),
    download: ({ billingPeriod }: BillAndStatement) =>
      attemptStatement(locator, () => download({ accountNumber, ...billingPeriod })),
  };
}

type BillReply = NonNullable<BillsAndStatementsResponse['billsAndStatementsList']>[number];

function toBill({ billingPeriod, dueDate, paidDate, amount, chip }: BillReply): BillAndStatement[] {
  const period = toPeriod(billingPeriod);
  // An empty array makes flatMap leave the entry out. Without a period the bill could be neither
  // sorted nor asked for again.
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
