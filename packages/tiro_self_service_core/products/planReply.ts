/*
 * Checks the reply of an instalment plan and gives it back with its currency, counts and lists
 * required. `wholePlan` checks the plan itself first, then passes the instalments of both lists
 * through `toInstallment`, which checks them one by one.
 */
import { having } from 'sarvo_shared_core';
import type { InstallmentOverviewDto } from 'selfcareapi/revolvingAccounts';
import type { PlanInstallment } from './InstallmentPlan.ts';

export const toInstallment = (reply: InstallmentOverviewDto): PlanInstallment =>
  having(
    reply,
    'amount',
    'dueDate',
    'installmentNumber',
    'isOverdue',
    'isUpcoming',
    'principal',
    'interest',
    'fee',
    'status',
  );

interface PlanReply {
  readonly currency?: string;
  readonly paidInstallments?: readonly InstallmentOverviewDto[];
  readonly paidInstalmentsCount?: number;
  readonly totalInstalmentsCount?: number;
  readonly unpaidInstallments?: readonly InstallmentOverviewDto[];
}

/** What the plans of all accounts have. */
export function wholePlan<R extends PlanReply>(reply: R) {
  const plan = having<PlanReply, keyof PlanReply>(
    reply,
    'currency',
    'paidInstallments',
    'paidInstalmentsCount',
    'totalInstalmentsCount',
    'unpaidInstallments',
  );
  // The order matters. The whole reply goes first, to keep fields beyond `PlanReply`; the checked
  // fields then narrow it, and the converted lists come last to replace the raw ones.
  return {
    ...reply,
    ...plan,
    paidInstallments: plan.paidInstallments.map(toInstallment),
    unpaidInstallments: plan.unpaidInstallments.map(toInstallment),
  };
}
