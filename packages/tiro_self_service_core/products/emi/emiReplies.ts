/*
 * Turns the back-end's replies into the shapes that the pages work with. Optional fields get a
 * default here, so the pages needn't decide what a missing flag, count or state means. The
 * functions are pure: emiRepository runs them on what it has fetched, and a reply is copied rather
 * than changed.
 */
import { having } from 'sarvo_shared_core';
import type {
  EmiAuthorization,
  EmiCardOverviewDetailResponse,
  EmiInstalmentOverviewDetailResponse,
  EmiTransaction,
} from 'selfcareapi/emi';
import type { InstallmentPlanStatus } from 'selfcareapi/revolvingAccounts';
import { toMoneyAmount } from '../MoneyAmount.ts';
import type {
  EmiAuthorizationItem,
  EmiCardOverviewDetail,
  EmiHistoryItem,
  EmiInstalmentDetail,
} from './EmiAccount.ts';

/**
 * The spread comes first so that the fields after it replace the raw ones. A limitUsed of -1200
 * becomes 1200, and a missing one stays undefined. A missing status becomes 'unknown', which is
 * not 'signed', so mayRepay then depends on isUsed alone.
 */
export const toAccount = (reply: EmiCardOverviewDetailResponse): EmiCardOverviewDetail => ({
  ...reply,
  limitUsed: reply.limitUsed?.abs(), // Some accounts have it below zero.
  overduePaymentAlert: reply.overduePaymentAlert ?? false,
  isBlocked: reply.isBlocked ?? false,
  isTerminated: reply.isTerminated ?? false,
  contractStatus: reply.contractStatus ?? 'unknown',
});

/** How a plan stands that is not over yet. */
const running: readonly InstallmentPlanStatus[] = [
  'active',
  'prescribed',
  'transferBackPending',
  'pendingEarlyRepaid',
];

/**
 * Without a plan id an item is not in instalments, whatever its state says.
 */
export function toTransaction(reply: EmiTransaction): EmiHistoryItem {
  // A missing state counts as 'active', so an item that has a plan id and no state is in
  // instalments.
  const { billingDate, processingTime, installmentPlanId, installmentState = 'active' } = reply;
  // The billing date wins over the processing time. The two are merged before having asks for a
  // date, so either one is enough.
  const { id, date } = having({ ...reply, date: billingDate ?? processingTime }, 'id', 'date');
  return {
    ...reply,
    id,
    date,
    title: reply.transactionTitle,
    isInInstalments: installmentPlanId !== undefined && running.includes(installmentState),
    isPlanOff: installmentState === 'cancelled' || installmentState === 'cooledOff',
  };
}

/**
 * The reply must already carry an id, which getAuthorizations makes up. transactionDate is taken
 * out of the rest, so it appears in the result under the name date alone.
 */
export function toAuthorization(reply: EmiAuthorization & { readonly id: string }): EmiAuthorizationItem {
  const { transactionDate, ...authorization } = having(reply, 'transactionDate');
  return {
    ...authorization,
    date: transactionDate,
    holdAmount: toMoneyAmount(authorization.holdAmount),
  };
}

/**
 * Missing counts become 0, which PlanHeader takes as a sign to leave out the progress. A missing
 * list becomes an empty one, and an instalment without a state counts as unpaid.
 */
export const toPlan = ({
  instalmentOverviews = [],
  ...plan
}: EmiInstalmentOverviewDetailResponse): EmiInstalmentDetail => ({
  ...plan,
  paidInstalmentsCount: plan.paidInstalmentsCount ?? 0,
  totalInstalmentsCount: plan.totalInstalmentsCount ?? 0,
  emis: instalmentOverviews.map(({ installmentNumber, dueDate, installmentState = 'unpaid', ...emi }) => ({
    ...emi,
    number: installmentNumber,
    date: dueDate,
    state: installmentState,
  })),
});
