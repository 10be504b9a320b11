/*
 * Describes one plan in full: the instalments and counts that all plans have, with the purchase
 * behind them. The statuses are a runtime list from which their type is derived, so that the two
 * can't drift apart.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { InstallmentPlan, PlanInstallment } from '../InstallmentPlan.ts';

/**
 * A status added here widens the type too, and may call for a new case wherever statuses are told
 * apart.
 */
export const bnplInstallmentPlanStatuses = [
  'fullEarlyRepaid',
  'pendingEarlyRepaid',
  'active',
  'cancelled',
] as const;
export type BnplInstallmentPlanStatus = (typeof bnplInstallmentPlanStatuses)[number];

/** One instalment plan of a buy-now-pay-later account. */
export interface BnplInstallmentPlanOverviewDetail extends InstallmentPlan {
  readonly transaction: BnplIpOverviewTransactionDetail;
  readonly loanCode?: string | undefined;
  /**
   * A list of its own, beside the paid and unpaid ones that come from `InstallmentPlan`.
   */
  readonly installmentsToDisplay: readonly PlanInstallment[];
  readonly status?: BnplInstallmentPlanStatus | undefined;
}

/** The purchase that a plan pays for. */
export interface BnplIpOverviewTransactionDetail {
  readonly amount?: Decimal | undefined;
  readonly currency?: string | undefined;
  readonly date?: DateTime | undefined;
  readonly title?: string | undefined;
  readonly merchant?: string | undefined;
  readonly sourceTransactionType?: string | undefined;
}
