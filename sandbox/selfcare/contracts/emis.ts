/*
 * Answers requests about EMI card accounts: balances, purchases, instalment plans and papers.
 * installmentsOf expands a purchase into its instalments, and the balance, the transaction list
 * and the plan detail are all built on that. Payments made in the app come from the repayments
 * module; they lower the balance and appear as transactions, but do not mark an instalment as
 * paid. Handlers that need an account get it through findEmi, which refuses with 404 when the
 * customer has none with that number.
 */
import { Decimal } from 'decimal.js';
import { epochMilliseconds, instantAt } from 'sarvo_shared_core/DateTime';
import type { SalesApi } from 'selfcareapi';
import type { EmiAccount, EmiPurchase } from '../../customers/IndianAccounts.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { partOf } from '../paging.ts';
import { paymentsFor, repaid } from '../payments/repayments.ts';
import type { Answers } from '../serveApi.ts';
import { exactly, onDay } from '../values.ts';
import { contractDocument, contractDocuments, mailDocument, statement, statements } from './documents.ts';
import { indianSummary, lifeOf, rupees } from './indianAccounts.ts';

const pageSize = 20;
/** In percent of the purchase a month. */
const interestRate = 1.25;

/**
 * Looks among the customer's own accounts only. The number is turned into a string first because a
 * route may deliver it as a number, which would never equal the stored string.
 */
function findEmi(caller: Caller, accountNumber: string | number): EmiAccount {
  const found = customer(caller).emis?.find((it) => it.accountNumber === String(accountNumber));
  if (!found) throw refusal(404);
  return found;
}

/** In milliseconds of the day. */
const twoInTheAfternoon = 14 * 3_600_000;

/**
 * The leading 0 gives Decimal.sum an argument even when the list is empty.
 */
const sum = (amounts: readonly Decimal[]) => Decimal.sum(0, ...amounts);
const toPaisa = (amount: Decimal) => amount.toDecimalPlaces(2);

/** Its instalments are alike, but for the last, which takes what rounding left. */
function installmentsOf({ amount, plan }: EmiPurchase) {
  // A purchase without a plan is treated as one unpaid instalment, which carries no interest.
  const { term, paid, isCancelled } = plan ?? { term: 1, paid: 0 };
  // An amount of 1000 over 3 months gives 333.33, 333.33 and 333.34, so the parts add up to the
  // purchase exactly.
  const principal = toPaisa(exactly(amount).dividedBy(term));
  // Interest is charged on the full amount every month, not on what is left: 12.50 a month for a
  // purchase of 1000.
  const interest = plan ? toPaisa(exactly(amount).times(interestRate / 100)) : exactly(0);
  // A cancelled plan has no instalments, so it adds nothing to the balance.
  return Array.from({ length: isCancelled ? 0 : term }, (_, index) => {
    const isLast = index === term - 1;
    const part = isLast ? exactly(amount).minus(principal.times(term - 1)) : principal;
    return {
      number: index + 1,
      principal: part,
      interest,
      amount: part.plus(interest),
      isPaid: index < paid,
    };
  });
}

/** What the customer owes, how much of it is due next, and what is left to spend. */
export function emiBalance(caller: Caller, { accountNumber, limit, dueIn, purchases }: EmiAccount) {
  const paid = repaid(caller.world, accountNumber);
  // Pending purchases are included, so they already reduce what is available.
  const open = purchases.map((it) => installmentsOf(it).filter(({ isPaid }) => !isPaid));
  // Counts principal without interest. It falls below zero when the customer has paid more than is
  // owed.
  const owed = sum(open.flat().map(({ principal }) => principal)).minus(paid);
  // Takes the first open instalment of each purchase, interest included; a purchase that is fully
  // paid has none and is skipped. First instalments of 345.83 and 500 with 400 paid in the app
  // leave 445.83 due.
  const next = sum(open.flatMap(([first]) => (first ? [first.amount] : []))).minus(paid);
  // Paying more than is due leaves zero, and then there is no due date and nothing is overdue,
  // even if dueIn is negative.
  const due = Decimal.max(0, next);
  const hasDue = due.greaterThan(0);
  return {
    owed,
    due,
    dueDate: hasDue ? onDay(caller.world, dueIn) : undefined,
    available: exactly(limit).minus(owed),
    isOverdue: dueIn < 0 && hasDue,
  };
}

/**
 * A caller without an account gets an empty list here.
 */
export const emiSummaries = (caller: Caller) =>
  (caller.account?.emis ?? []).map((it) => indianSummary(caller, 'emi', it, emiBalance(caller, it)));

/**
 * The last four characters of the account number, then the position counted from the end. In an
 * account ending in 4821 with three purchases, the first listed is 48213. Counting from the end
 * keeps existing ids when a purchase is put in front. The purchase must be the very object from
 * the account, since indexOf does not find a copy.
 */
const idOf = ({ accountNumber, purchases }: EmiAccount, purchase: EmiPurchase) =>
  `${accountNumber.slice(-4)}${purchases.length - purchases.indexOf(purchase)}`;

/**
 * Without a picture the result is not a URL, so the field stays empty.
 */
const imageOf = ({ origin }: Caller, { picture }: EmiPurchase) => picture && `${origin}/image/${picture}/`;

/** The first that is not paid yet is due next. */
const dueDate = ({ world }: Caller, { dueIn }: EmiAccount, { plan }: EmiPurchase, number: number) =>
  onDay(world, dueIn, number - (plan?.paid ?? 0) - 1);

/** What was bought and what was paid back, the latest first. */
function transactionsOf(caller: Caller, account: EmiAccount) {
  // Pending purchases are left to the authorizations handler.
  const bought = account.purchases
    .filter(({ isPending }) => !isPending)
    .map((purchase) => {
      const { plan, daysAgo } = purchase;
      // Serves as the transaction's id and as the plan's id, by which planOf finds the purchase
      // again.
      const id = idOf(account, purchase);
      return {
        id,
        date: onDay(caller.world, -daysAgo),
        amount: exactly(purchase.amount),
        transactionTitle: purchase.title,
        productImageUrl: imageOf(caller, purchase),
        type: 'payment',
        installmentState:
          plan && (plan.isCancelled ? 'cancelled' : plan.paid < plan.term ? 'active' : 'paid'),
        ...(plan && { installmentPlanId: id, loanCode: `E${id}` }),
      } as const;
    });
  // Instalments already paid become repayments dated on their due dates. The id appends the
  // instalment number in two digits: the second of purchase 48213 is 4821302.
  const paid = account.purchases.flatMap((purchase) =>
    installmentsOf(purchase)
      .filter(({ isPaid }) => isPaid)
      .map(({ number, amount }) => ({
        id: `${idOf(account, purchase)}${String(number).padStart(2, '0')}`,
        date: dueDate(caller, account, purchase, number),
        amount,
        transactionTitle: `Repayment: ${purchase.title}`,
        type: 'repayment' as const,
        installmentPlanId: idOf(account, purchase),
      })),
  );
  // Payments made in the app are identified by their time in milliseconds. They bring their own
  // processingTime, which replaces the default set below.
  const paidSince = paymentsFor(caller.world, account.accountNumber).map(({ createdAt, amount }) => ({
    id: String(createdAt),
    date: instantAt(createdAt),
    processingTime: instantAt(createdAt),
    amount: exactly(amount),
    transactionTitle: 'Repayment',
    type: 'repayment' as const,
  }));
  // The entry is spread last so that its own fields win over the defaults. Entries of the same
  // date keep the order of the three lists, because the sort is stable.
  return [...bought, ...paid, ...paidSince]
    .sort((a, b) => epochMilliseconds(b.date) - epochMilliseconds(a.date))
    .map(({ date, ...it }) => ({
      currency: rupees,
      billingDate: date,
      processingTime: instantAt(epochMilliseconds(date) + twoInTheAfternoon),
      ...it,
    }));
}

function planOf(caller: Caller, account: EmiAccount, planId: string | number) {
  // A purchase without a plan is not matched, even if its id is right, and ends in the 404 below.
  const purchase = account.purchases.find((it) => it.plan && idOf(account, it) === String(planId));
  if (!purchase) throw refusal(404);
  const installments = installmentsOf(purchase);
  const paid = installments.filter(({ isPaid }) => isPaid);
  // Paid instalments come first in the list, so cutting off their count leaves the open ones.
  const left = installments.slice(paid.length);
  const total = (items: typeof installments) => sum(items.map(({ amount }) => amount));
  // With 2 paid, the third is due in dueIn days, the fourth a month after it and the second a
  // month before it.
  const dueOf = (number: number) => dueDate(caller, account, purchase, number);
  // When nothing is left to pay, the next amount and date are undefined. Only the first open
  // instalment can be late, and only while dueIn is negative.
  return {
    productName: purchase.title,
    productImageUrl: imageOf(caller, purchase),
    repaymentAmount: total(installments),
    outstandingRepaymentAmount: total(left),
    nextInstalment: left[0]?.amount,
    nextPaymentDueDate: left[0] && dueOf(left[0].number),
    paidInstalmentsCount: paid.length,
    totalInstalmentsCount: installments.length,
    currency: rupees,
    instalmentOverviews: installments.map(
      ({ number, principal, interest, amount, isPaid }) =>
        ({
          amount,
          dueDate: dueOf(number),
          installmentNumber: number,
          installmentState: isPaid
            ? 'paid'
            : account.dueIn < 0 && number === paid.length + 1
              ? 'late'
              : 'unpaid',
          paidAmount: isPaid ? amount : exactly(0),
          principleBalance: exactly(purchase.amount).minus(principal.times(number)),
          principleRepayment: principal,
          interest,
          processingFee: exactly(0),
        }) as const,
    ),
  } as const;
}

/** What the back-end answers about Pellor cards. */
export const emiAnswers: Answers<(typeof SalesApi)['endpoints']> = {
  getEmiCardOverviewDetail({ accountNumber }, caller) {
    const account = findEmi(caller, accountNumber);
    const { owed, due, dueDate, available, isOverdue } = emiBalance(caller, account);
    // Amount and status of the next instalment are left undefined together when nothing is due.
    const hasDue = due.greaterThan(0);
    return {
      ...lifeOf(account),
      availableLimit: available,
      limitUsed: owed.negated(),
      totalLimit: exactly(account.limit),
      nextDueDate: dueDate,
      nextInstallmentValue: hasDue ? due : undefined,
      nextInstallmentStatus: hasDue ? (isOverdue ? 'overdue' : 'upcoming') : undefined,
      currency: rupees,
      overduePaymentAlert: isOverdue,
    };
  },
  v2EmiAccountNumberSpeedometerDataGet({ accountNumber }, caller) {
    const account = findEmi(caller, accountNumber);
    const { owed, due } = emiBalance(caller, account);
    // The charged date is given even when nothing is due, unlike dueDate in the balance. The
    // second checkpoint is a quarter above the due amount: 400 due gives 500.
    return {
      contractIdList: [account.accountNumber],
      actualBalance: owed,
      chargedDate: onDay(caller.world, account.dueIn),
      checkpoints: [
        { value: due, type: 'minPayment' },
        { value: toPaisa(due.times(1.25)), type: 'lastMonthPayment' },
        { value: owed, type: 'fullPayment' },
        { value: owed, type: 'maxPayment' },
      ],
      currency: rupees,
    };
  },
  v2EmiAccountNumberTransactionsHistoryTransactionsGet({ accountNumber, page }, caller) {
    const all = transactionsOf(caller, findEmi(caller, accountNumber));
    return { transactions: partOf(all, { page, pageSize }, ({ id }) => id).found };
  },
  v2EmiAccountNumberTransactionsHistoryAuthorizationsGet({ accountNumber, page }, caller) {
    // The complement of the filter in transactionsOf, so a purchase appears in one of the two
    // lists and never in both.
    const pending = findEmi(caller, accountNumber).purchases.filter(({ isPending }) => isPending);
    return {
      authorizations: partOf(pending, { page, pageSize }, ({ title }) => title).found.map(
        ({ amount, title, daysAgo }) => ({
          authorizationStatus: 'approved',
          cardAcceptorName: title,
          direction: 'debit',
          transactionDate: onDay(caller.world, -daysAgo),
          holdAmount: { value: exactly(amount), currency: rupees },
          transactionAmount: { value: exactly(amount), currency: rupees },
        }),
      ),
    };
  },
  v2EmiAccountNumberInstallmentsInstallmentPlansInstallmentPlanIdDetailGet: (
    { accountNumber, installmentPlanId },
    caller,
  ) => planOf(caller, findEmi(caller, accountNumber), installmentPlanId),

  // An empty loan code counts as none, hence the || instead of ??.
  v2EmiContractNumberContractualDocumentsGet: ({ contractNumber, loanCode }, caller) =>
    contractDocuments(loanCode || findEmi(caller, contractNumber).accountNumber),
  v2EmiContractNumberContractualDocumentsDocumentIdDocumentRevisionGet: contractDocument,
  v2EmiContractNumberContractualDocumentsMailtoPost: ({ contractNumber }, caller) =>
    mailDocument(caller, findEmi(caller, contractNumber)),
  v2EmiAccountNumberStatementListGet({ accountNumber }, caller) {
    const account = findEmi(caller, accountNumber);
    // An account without purchases gets no statements, though its age alone would give it some
    // periods.
    return account.purchases.length ? statements(caller, account) : { statements: [] };
  },
  v2EmiAccountNumberStatementDownloadGet: statement,
};
