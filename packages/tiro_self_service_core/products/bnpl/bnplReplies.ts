/*
 * Turns replies of the back-end into the types the rest of the product works with. Shared helpers
 * do the general part for accounts, plans and instalments; what is added here is mainly the
 * renaming of status fields and the narrowing of plan statuses to known ones. The functions build
 * new objects where they change fields and leave the reply untouched.
 */
import { having } from 'sarvo_shared_core';
import type {
  BNPLCardOverviewDetailResponse,
  BNPLInstallmentPlansResponse,
  BNPLIpOverviewDetailResponse,
  BNPLInstallmentPlan as PlanReply,
  BNPLTransaction as TransactionReply,
} from 'selfcareapi/bnpl';
import { wholeAccount } from '../accountReply.ts';
import { toInstallment, wholePlan } from '../planReply.ts';
import type {
  BnplInstallmentPlan,
  BnplInstallmentPlans,
  BnplOverviewDetailData,
  BnplTransaction,
} from './BnplAccount.ts';
import { type BnplInstallmentPlanOverviewDetail, bnplInstallmentPlanStatuses } from './BnplPlan.ts';

export const toAccount = (reply: BNPLCardOverviewDetailResponse): BnplOverviewDetailData =>
  wholeAccount(reply);

export function toTransaction(reply: TransactionReply): BnplTransaction {
  // Taking bnplTransactionStatus out of the rest keeps it from appearing twice, under its old name
  // and as status.
  const { bnplTransactionStatus, ...transaction } = having(
    reply,
    'id',
    'date',
    'amount',
    'currency',
    'transactionType',
  );
  return { ...transaction, status: bnplTransactionStatus };
}

/** None where the app has no word for it. */
const toStatus = (status: string | undefined) =>
  bnplInstallmentPlanStatuses.find((known) => known === status);

/**
 * The status of a listed plan arrives as chip. A value that is not among
 * bnplInstallmentPlanStatuses becomes undefined, and the plan stays in the list.
 */
const toPlan = ({ chip, ...plan }: PlanReply): BnplInstallmentPlan => ({
  ...plan,
  status: toStatus(chip),
});

/**
 * A list that is missing from the reply stays undefined and does not become an empty one, so
 * readers have to allow for both.
 */
export const toPlans = (reply: BNPLInstallmentPlansResponse): BnplInstallmentPlans => ({
  activeInstalmentPlans: reply.activeInstalmentPlans?.map(toPlan),
  cancelledInstalmentPlans: reply.cancelledInstalmentPlans?.map(toPlan),
  finishedInstalmentPlans: reply.finishedInstalmentPlans?.map(toPlan),
});

/**
 * Here the status comes from the plan's own status field, not from chip. The converted fields
 * follow the spread because they must replace the raw ones.
 */
export function toPlanDetail(reply: BNPLIpOverviewDetailResponse): BnplInstallmentPlanOverviewDetail {
  const plan = having(wholePlan(reply), 'transaction', 'installmentsToDisplay');
  return {
    ...plan,
    installmentsToDisplay: plan.installmentsToDisplay.map(toInstallment),
    status: toStatus(plan.status),
  };
}
