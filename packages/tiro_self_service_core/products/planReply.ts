import { having, inLocalTime, toLocal } from 'sarvo_shared_core';
import type { BNPLInstallmentOverviewDto } from 'selfcareapi/bnpl';
import type { PlanInstallment } from './InstallmentPlan.ts';

export function toInstallment(reply: BNPLInstallmentOverviewDto): PlanInstallment {
  const installment = having(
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
  return {
    ...installment,
    dueDate: toLocal(installment.dueDate),
    paidDate: inLocalTime(installment.paidDate),
  };
}

interface PlanReply {
  readonly currency?: string;
  readonly paidInstallments?: readonly BNPLInstallmentOverviewDto[];
  readonly paidInstalmentsCount?: number;
  readonly totalInstalmentsCount?: number;
  readonly unpaidInstallments?: readonly BNPLInstallmentOverviewDto[];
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
  return {
    ...reply,
    ...plan,
    paidInstallments: plan.paidInstallments.map(toInstallment),
    unpaidInstallments: plan.unpaidInstallments.map(toInstallment),
  };
}
