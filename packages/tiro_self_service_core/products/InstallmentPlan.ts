import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';

/** "prescribed" stands on a statement already; "payhol" need not be paid. */
export type PlanInstallmentStatus = 'unprescribed' | 'prescribed' | 'paid' | 'cancelled' | 'payhol';

/** One part of a purchase that is paid in instalments. */
export interface PlanInstallment {
  readonly amount: Decimal;
  readonly dueDate: DateTime;
  readonly installmentNumber: number;
  readonly isOverdue: boolean;
  readonly isUpcoming: boolean;
  readonly principal: Decimal;
  readonly interest: Decimal;
  readonly fee: Decimal;
  readonly status: PlanInstallmentStatus;
  readonly paidAmount?: Decimal | undefined;
  readonly paidDate?: DateTime | undefined;
}

/** What the plans of all accounts have. */
export interface InstallmentPlan {
  readonly currency: string;
  readonly paidInstallments: readonly PlanInstallment[];
  readonly paidInstalmentsCount: number;
  readonly totalInstalmentsCount: number;
  readonly unpaidInstallments: readonly PlanInstallment[];
}
