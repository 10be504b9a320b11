import type { CreditAccount, Purchase } from '../../customers/Contract.ts';
import { refusal } from '../../replies.ts';
import type { Caller } from '../Caller.ts';
import { currency, onDay, vnd } from '../values.ts';
import { monthly } from './creditAccounts.ts';

const smallestPlan = 3_000_000;

/** The end of the account number, and the purchase's place in the list from the first on. */
const idOf = ({ accountNumber, purchases }: CreditAccount, purchase: Purchase) =>
  `${accountNumber.slice(-6)}${purchases.length - purchases.indexOf(purchase)}`;

export function findPurchase(account: CreditAccount, id: string | number): Purchase {
  const found = account.purchases.find((it) => idOf(account, it) === String(id));
  if (!found) throw refusal(404);
  return found;
}

const planDates = ({ world }: Caller, { daysAgo }: Purchase, term: number) => ({
  conversionDate: onDay(world, -daysAgo),
  finalDate: onDay(world, -daysAgo, term),
});

const planSummary = (caller: Caller, purchase: Purchase, { term, paid }: { term: number; paid: number }) =>
  ({
    convertedAmount: vnd(purchase.amount),
    status: paid < term ? 'active' : 'paid',
    ...planDates(caller, purchase, term),
    totalInstallmentsCount: term,
    paidInstallmentsCount: paid,
    monthlyInstallment: vnd(monthly(purchase)),
  }) as const;

function transaction(caller: Caller, account: CreditAccount, purchase: Purchase) {
  const { amount, daysAgo, title, merchant, plan } = purchase;
  const id = idOf(account, purchase);
  return {
    id,
    amount: vnd(amount),
    transactionAmount: { currency, value: vnd(amount) },
    currency,
    date: onDay(caller.world, -daysAgo),
    postingDate: onDay(caller.world, 1 - daysAgo),
    title,
    merchant,
    transactionType: 'transaction',
    installmentPlanId: plan && id,
    isEligibleForConversion: account.kind === 'creditCard' && !plan && amount >= smallestPlan,
    sourceTransactionType: 'PURCHASE',
    instalmentPlanDetails: plan && planSummary(caller, purchase, plan),
  } as const;
}

/** Yesterday's purchases and today's: the shop has asked for the amount and not collected it yet. */
const isPending = ({ kind }: CreditAccount, { daysAgo }: Purchase) => kind !== 'bnpl' && daysAgo < 2;

interface Page {
  readonly pageSize: number;
  /** The last one that the caller has. */
  readonly skipBeforeId?: string;
  /** From 1 on. */
  readonly page?: number;
}

/** What is booked. */
export const transactions = (
  caller: Caller,
  account: CreditAccount,
  page: Page,
  matches: (purchase: Purchase) => boolean = () => true,
) => list(caller, account, page, (it) => !isPending(account, it) && matches(it));

function list(
  caller: Caller,
  account: CreditAccount,
  { pageSize, skipBeforeId, page = 1 }: Page,
  matches: (purchase: Purchase) => boolean,
) {
  const all = account.purchases.filter(matches).map((it) => transaction(caller, account, it));
  const start = skipBeforeId ? all.findIndex((it) => it.id === skipBeforeId) + 1 : (page - 1) * pageSize;
  const found = all.slice(start, start + pageSize);
  return {
    transactions: found,
    pageInfo: {
      totalCount: all.length,
      totalPages: Math.ceil(all.length / pageSize),
      pageSize,
      pageNumber: page,
      count: found.length,
      first: start === 0,
      last: start + pageSize >= all.length,
    },
  };
}

export function authorizations(caller: Caller, account: CreditAccount, page: Page) {
  const { transactions: found, pageInfo } = list(caller, account, page, (it) => isPending(account, it));
  return {
    authorizations: found.map((it) => ({ ...it, transactionType: 'authorization' as const })),
    pageInfo,
  };
}

export function plan(caller: Caller, account: CreditAccount, purchase: Purchase) {
  const { term, paid } = purchase.plan ?? {};
  if (term === undefined || paid === undefined) throw refusal(404);
  const amount = vnd(monthly(purchase));
  const installments = Array.from({ length: term }, (_, index) => {
    const isPaid = index < paid;
    const dueDate = onDay(caller.world, account.dueIn, index - paid);
    return {
      amount,
      dueDate,
      installmentNumber: index + 1,
      isOverdue: index === paid && account.dueIn < 0,
      isUpcoming: index === paid && account.dueIn >= 0,
      principal: amount,
      interest: vnd(0),
      fee: vnd(0),
      status: isPaid ? 'paid' : 'unprescribed',
      paidAmount: isPaid ? amount : vnd(0),
      paidDate: isPaid ? dueDate : undefined,
    } as const;
  });
  return {
    ...planDates(caller, purchase, term),
    currency,
    status: paid < term ? 'active' : 'paid',
    paidInstallments: installments.slice(0, paid),
    unpaidInstallments: installments.slice(paid),
    paidInstalmentsCount: paid,
    totalInstalmentsCount: term,
  } as const;
}
