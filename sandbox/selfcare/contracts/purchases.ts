/*
 * Turns the purchases of a credit account into the answers of the self-care API: booked
 * transactions, pending authorizations, and the installments of a purchase that is paid in parts.
 * The two lists share one path, which filters the purchases, shapes them and cuts out a page;
 * whether a purchase is pending decides which list it belongs to. Ids are not stored but worked
 * out from the account number and the place in the list, so purchases must keep their order.
 */
import type { CreditAccount, Purchase } from '../../customers/Contract.ts';
import { refusal } from '../../replies.ts';
import type { Caller } from '../Caller.ts';
import { type Part, partOf } from '../paging.ts';
import { currency, onDay, vnd } from '../values.ts';
import { type PurchasePlan, planToday } from './creditAccounts.ts';

const smallestPlan = 3_000_000;

/** The end of the account number, and the purchase's place in the list from the first on. */
const idOf = ({ accountNumber, purchases }: CreditAccount, purchase: Purchase) =>
  `${accountNumber.slice(-6)}${purchases.length - purchases.indexOf(purchase)}`;

/**
 * The purchase must be looked up through its own account, because the id is computed from both. In
 * a list of five the first purchase ends in 5 and the last in 1, so one added at the front leaves
 * the older ids as they were.
 */
export function findPurchase(account: CreditAccount, id: string | number): Purchase {
  const found = account.purchases.find((it) => idOf(account, it) === String(id));
  if (!found) throw refusal(404);
  return found;
}

function planFacts({ world }: Caller, purchase: Purchase, { term, paid, end, ...plan }: PurchasePlan) {
  // The plan is spread last, so its own daysAgo wins where it has one; otherwise the plan counts
  // from the day of the purchase.
  const { daysAgo } = { ...purchase, ...plan };
  return {
    convertedAmount: vnd(purchase.amount),
    status: end ?? (paid < term ? 'active' : 'paid'),
    conversionDate: onDay(world, -daysAgo),
    finalDate: onDay(world, -daysAgo, term),
  } as const;
}

const planSummary = (caller: Caller, purchase: Purchase, plan: PurchasePlan) => ({
  ...planFacts(caller, purchase, plan),
  totalInstallmentsCount: plan.term,
  paidInstallmentsCount: plan.paid,
  monthlyInstallment: vnd(purchase.amount / plan.term),
});

function transaction(caller: Caller, account: CreditAccount, purchase: Purchase) {
  const { amount, daysAgo, title, merchant, plan } = purchase;
  // Also serves as the id of the plan, so findPurchase finds the purchase by either.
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
    isEligibleForConversion: canBeSpread(account, purchase),
    sourceTransactionType: title === 'Rút tiền' ? 'ATM' : 'Mua hàng',
    instalmentPlanDetails: plan && planSummary(caller, purchase, planToday(caller, account, plan)),
  } as const;
}

/**
 * An amount of exactly 3,000,000 is enough. A purchase that is still pending has to wait until it
 * is booked, and one that has a plan cannot get a second.
 */
export const canBeSpread = (account: CreditAccount, purchase: Purchase): boolean =>
  account.kind === 'creditCard' &&
  !account.end &&
  !purchase.plan &&
  !isPending(account, purchase) &&
  purchase.amount >= smallestPlan;

/** Yesterday's purchases and today's: the shop has asked for the amount and not collected it yet. */
const isPending = ({ kind }: CreditAccount, { daysAgo }: Purchase) => kind !== 'bnpl' && daysAgo < 2;

/** What is booked. */
export const transactions = (
  caller: Caller,
  account: CreditAccount,
  page: Part,
  matches: (purchase: Purchase) => boolean = () => true,
) => list(caller, account, page, (it) => !isPending(account, it) && matches(it));

function list(caller: Caller, account: CreditAccount, page: Part, matches: (purchase: Purchase) => boolean) {
  // Ids come from the place in the whole account, not in the filtered list, so a purchase has the
  // same id whichever list shows it.
  const all = account.purchases.filter(matches).map((it) => transaction(caller, account, it));
  const { found: transactions, pageInfo } = partOf(all, page, ({ id }) => id);
  return { transactions, pageInfo };
}

export function authorizations(caller: Caller, account: CreditAccount, page: Part) {
  // For a bnpl account this is empty, as nothing there counts as pending; its purchases of today
  // are in transactions at once.
  const { transactions: found, pageInfo } = list(caller, account, page, (it) => isPending(account, it));
  return {
    authorizations: found.map((it) => ({
      ...it,
      postingDate: undefined,
      transactionType: 'authorization' as const,
    })),
    pageInfo,
  };
}

export function plan(caller: Caller, account: CreditAccount, purchase: Purchase) {
  if (!purchase.plan) throw refusal(404);
  const today = planToday(caller, account, purchase.plan);
  const { term, paid, end } = today;
  // The stored count, not today's: it marks the installment that stands on the bill, while paid
  // may have moved past it.
  const onBill = purchase.plan.paid;
  const monthly = vnd(purchase.amount / term);
  // The last installment takes up what rounding leaves, so that the sum is the purchase amount. If
  // a third of 10,000,000 is kept as 3,333,333, the last one is 3,333,334.
  const last = vnd(purchase.amount).minus(monthly.times(term - 1));
  const installments = Array.from({ length: term }, (_, index) => {
    const amount = index === term - 1 ? last : monthly;
    const isPaid = index < paid;
    // Once today's count includes the installment on the bill, or the plan has ended, no
    // installment is next, and so none is overdue or upcoming.
    const isNext = index === onBill && !isPaid && !end;
    // The installment on the bill falls due with the account and the others are counted from it:
    // with 2 paid on the stored plan, index 2 has offset 0 and index 0 has -2.
    const dueDate = onDay(caller.world, account.dueIn, index - onBill);
    return {
      amount,
      dueDate,
      installmentNumber: index + 1,
      isOverdue: isNext && account.dueIn < 0,
      isUpcoming: isNext && account.dueIn >= 0,
      principal: amount,
      interest: vnd(0),
      fee: vnd(0),
      // What is to be paid next stands on the last bill.
      status: isPaid ? 'paid' : end ? 'cancelled' : isNext ? 'prescribed' : 'unprescribed',
      paidAmount: isPaid ? amount : undefined,
      paidDate: isPaid ? dueDate : undefined,
    } as const;
  });
  return {
    ...planFacts(caller, purchase, today),
    currency,
    paidInstallments: installments.slice(0, paid),
    unpaidInstallments: installments.slice(paid),
    paidInstalmentsCount: paid,
    totalInstalmentsCount: term,
  } as const;
}
