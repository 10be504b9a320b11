/*
 * Describes the instalment plans of a buy-now-pay-later account: a plan holds its purchase and its
 * instalments, already sorted into paid and unpaid. The two status lists exist at runtime as well,
 * and the types are derived from them, so a new status is added to the list alone.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';

export const bnplInstallmentPlanStatuses = [
  'fullEarlyRepaid',
  'pendingEarlyRepaid',
  'active',
  'cancelled',
] as const;
export type BnplInstallmentPlanStatus = (typeof bnplInstallmentPlanStatuses)[number];

export const bnplInstallmentStatuses = ['unprescribed', 'prescribed', 'paid', 'cancelled', 'payhol'] as const;
export type BnplInstallmentStatus = (typeof bnplInstallmentStatuses)[number];

/** One instalment plan of a buy-now-pay-later account. */
export interface BnplInstallmentPlanOverviewDetail {
  readonly currency: string;
  readonly paidInstallments: readonly BnplInstallmentOverview[];
  /**
   * Carried separately from the list above; nothing in the type ties the two together.
   */
  readonly paidInstalmentsCount: number;
  readonly totalInstalmentsCount: number;
  readonly unpaidInstallments: readonly BnplInstallmentOverview[];
  readonly transaction: BnplIpOverviewTransactionDetail;
  readonly loanCode?: string | undefined;
  /**
   * A list of its own beside the paid and unpaid ones, so a screen need not merge those.
   */
  readonly installmentsToDisplay: readonly BnplInstallmentOverview[];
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

/** One instalment of a plan. */
export interface BnplInstallmentOverview {
  readonly amount: Decimal;
  readonly dueDate: DateTime;
  readonly isOverdue: boolean;
  readonly isUpcoming: boolean;
  readonly principal: Decimal;
  readonly interest: Decimal;
  readonly fee: Decimal;
  readonly status: BnplInstallmentStatus;
  /**
   * Absent is not zero: this and the date can be missing, while the amount due is required.
   */
  readonly paidAmount?: Decimal | undefined;
  readonly paidDate?: DateTime | undefined;
}
