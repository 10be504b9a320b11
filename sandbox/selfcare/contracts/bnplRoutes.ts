/*
 * Answers the calls about accounts for buying now and paying later: overview, history, instalment
 * plans, early repayment and documents. Early repayment takes two steps. Ordering it marks the
 * plans as pendingEarlyRepaid, which makes their whole rest due, and once nothing is due on the
 * account, planOf reports them as fullEarlyRepaid. That last status is worked out at each reading
 * and not stored.
 */
import { BNPLApi } from 'selfcareapi';
import type { CreditAccount, Purchase } from '../../customers/Contract.ts';
import { refusal } from '../../replies.ts';
import type { Caller } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { currency, onDay, vnd } from '../values.ts';
import { accountDueDate, accountOverview, balance, findAccount, restOf } from './creditAccounts.ts';
import { contractDocument, contractDocuments, statement, statements } from './documents.ts';
import { findPurchase, plan, transactions } from './purchases.ts';

type Number = string | number;

/**
 * An account number of another kind is a 404 here, even if it belongs to the customer.
 */
const find = (caller: Caller, accountNumber: Number) => findAccount(caller, 'bnpl', accountNumber);

/**
 * Not ended and not paid up: 5 of 6 instalments still runs, 6 of 6 does not.
 */
const isRunning = ({ plan }: Purchase) => !!plan && !plan.end && plan.paid < plan.term;

/** The customer still has to pay what is left. */
const isOrdered = ({ plan }: Purchase) => plan?.end === 'pendingEarlyRepaid';

/** An account that has nothing due is done with what was to be repaid early. */
function planOf(caller: Caller, account: CreditAccount, purchase: Purchase) {
  // The due amount is that of the whole account, so an ordered plan stays pending while anything
  // else on the account is still due.
  const found = plan(caller, account, purchase);
  const isRepaid = isOrdered(purchase) && balance(caller, account).due === 0;
  return { ...found, status: isRepaid ? 'fullEarlyRepaid' : found.status } as const;
}

/** All at once, with what it was bought for. */
const purchasesOf = (caller: Caller, account: CreditAccount, matches: (purchase: Purchase) => boolean) =>
  transactions(caller, account, { pageSize: 100 }, matches).transactions.map((it) => ({
    ...it,
    purchase: findPurchase(account, it.id),
  }));

export const bnplRoutes = serveApi(BNPLApi, {
  v2BnplAccountNumberCardOverviewDetailGet({ accountNumber }, caller) {
    const overview = accountOverview(caller, find(caller, accountNumber));
    // The whole available limit can be spent on shopping, so both fields show the same amount.
    return { ...overview, availableShoppingValue: overview.availableLimit };
  },
  v2BnplAccountNumberHistoryTransactionsGet({ accountNumber, ...page }, caller) {
    const account = find(caller, accountNumber);
    const found = transactions(caller, account, page);
    const withStatus = found.transactions.map((it) => ({
      ...it,
      bnplTransactionStatus: findPurchase(account, it.id).status,
    }));
    return { ...found, transactions: withStatus };
  },
  v2BnplAccountNumberInstallmentPlansListGet({ accountNumber }, caller) {
    const account = find(caller, accountNumber);
    // purchasesOf asks for a single page of 100, which limits the plans shown here.
    const plans = purchasesOf(caller, account, (it) => !!it.plan).map(({ purchase, ...it }) => {
      const { status, paidInstalmentsCount, totalInstalmentsCount } = planOf(caller, account, purchase);
      return {
        id: it.id,
        name: it.merchant,
        amount: it.amount,
        signedAt: it.date,
        cancelledAt: status === 'cancelled' ? onDay(caller.world, -1) : undefined,
        totalInstallmentsCount: totalInstalmentsCount,
        paidInstallmentsCount: paidInstalmentsCount,
        chip: status,
      };
    });
    // An ordered repayment counts as active until it is paid and planOf changes the status.
    const isActive = ({ chip }: (typeof plans)[number]) => chip === 'active' || chip === 'pendingEarlyRepaid';
    // Each plan lands in exactly one list: cancelledAt is set only for the status "cancelled",
    // which isActive rejects, and finished takes whatever is neither.
    return {
      activeInstalmentPlans: plans.filter(isActive),
      finishedInstalmentPlans: plans.filter((it) => !isActive(it) && !it.cancelledAt),
      cancelledInstalmentPlans: plans.filter((it) => it.cancelledAt),
    };
  },
  getBnplInstallmentPlanDetail({ accountNumber, installmentPlanId }, caller) {
    const account = find(caller, accountNumber);
    // A plan has no id of its own; it is found by the id of its purchase.
    const purchase = findPurchase(account, installmentPlanId);
    const found = planOf(caller, account, purchase);
    const { amount, daysAgo, title, merchant } = purchase;
    return {
      ...found,
      transaction: {
        amount: vnd(amount),
        currency,
        date: onDay(caller.world, -daysAgo),
        title,
        merchant,
        sourceTransactionType: 'Mua hàng',
      },
      loanCode: String(installmentPlanId),
      installmentsToDisplay: found.unpaidInstallments.slice(0, 3),
    };
  },
  getFullEarlyRepayment({ accountNumber }, caller) {
    const account = find(caller, accountNumber);
    const isDue = balance(caller, account).due > 0;
    // Ordered plans stay listed only while something is due. After that they count as repaid and
    // drop out.
    const plans = purchasesOf(caller, account, (it) => isRunning(it) || (isOrdered(it) && isDue));
    return {
      ferInstallmentPlans: plans.map(({ id, merchant, purchase }) => ({
        id,
        name: merchant,
        expirationDate: accountDueDate(caller, account),
        repaymentAmount: vnd(restOf(caller, account, purchase)),
        ferEnabled: isOrdered(purchase),
      })),
    };
  },
  createFullEarlyRepayment({ accountNumber, body }, caller) {
    const account = find(caller, accountNumber);
    // All ids are looked up before anything changes, so an unknown one cannot leave half of the
    // order carried out.
    const chosen = body.map((id) => findPurchase(account, id));
    // One plan that no longer runs refuses the whole order. An empty list passes and changes
    // nothing, and an id given twice is harmless, as both checks come before the first change.
    if (!chosen.every(isRunning)) throw refusal(409);
    for (const purchase of chosen) {
      // Keeps term and paid, from which the rest is worked out. For 3,000,000 over 6 months with 2
      // paid, the amount due rises from 500,000 to 2,000,000.
      if (purchase.plan) purchase.plan = { ...purchase.plan, end: 'pendingEarlyRepaid' };
    }
  },

  getBnplContractualDocuments: ({ accountNumber }, caller) =>
    contractDocuments(find(caller, accountNumber).accountNumber),
  downloadBnplContractualDocument: contractDocument,
  // Sends nothing; find is called only for its 404 on an unknown account.
  mailBnplContractualDocument: ({ accountNumber }, caller) => void find(caller, accountNumber),
  // The loanCode is the plan's id, as getBnplInstallmentPlanDetail gives it out, and serves as the
  // document's id.
  downloadBnplSubContract: ({ loanCode = '' }, caller) => contractDocument({ documentId: loanCode }, caller),
  v2BnplAccountNumberStatementListGet: ({ accountNumber }, caller) =>
    statements(caller, find(caller, accountNumber)),
  v2BnplAccountNumberStatementDownloadGet: statement,
});
