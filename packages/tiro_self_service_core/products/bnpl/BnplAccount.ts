/*
 * Describes a buy-now-pay-later account, its transactions and its plans as the screens take them.
 * The account adds its own fields to those that all dashboards share. A transaction points to its
 * plan by id, and the plans come in lists by their state. These plans are summaries: they count
 * instalments but do not contain them.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { BNPLCardOverviewDetailResponse } from 'selfcareapi/bnpl';
import type { AccountOverview } from '../AccountOverview.ts';
import type { BnplInstallmentPlanStatus, BnplIpOverviewTransactionDetail } from './BnplPlan.ts';

/** A buy-now-pay-later account as its dashboard shows it. */
export interface BnplOverviewDetailData
  extends AccountOverview,
    Pick<BNPLCardOverviewDetailResponse, 'repaymentData' | 'availableShoppingValue'> {
  readonly isTerminated: boolean;
}

/**
 * Narrower than it may seem: an ordinary transaction has no status at all.
 */
export type BnplTransactionStatus = 'cancelled' | 'adjusted';

/**
 * Makes amount, currency and date required, which are optional in the type it extends, so code
 * that lists transactions need not check for them.
 */
export interface BnplTransaction extends BnplIpOverviewTransactionDetail {
  readonly id: string;
  readonly date: DateTime;
  readonly amount: Decimal;
  readonly currency: string;
  readonly status?: BnplTransactionStatus | undefined;
  /**
   * Undefined where the transaction names no plan, so check it before looking one up.
   */
  readonly installmentPlanId?: string | undefined;
}

/**
 * Each list may be undefined as well as empty, and readers must handle both.
 */
export interface BnplInstallmentPlans {
  readonly activeInstalmentPlans?: readonly BnplInstallmentPlan[] | undefined;
  readonly cancelledInstalmentPlans?: readonly BnplInstallmentPlan[] | undefined;
  readonly finishedInstalmentPlans?: readonly BnplInstallmentPlan[] | undefined;
}

export interface BnplInstallmentPlan {
  readonly id?: string | undefined;
  readonly name?: string | undefined;
  readonly amount?: Decimal | undefined;
  readonly signedAt?: DateTime | undefined;
  readonly cancelledAt?: DateTime | undefined;
  readonly totalInstallmentsCount?: number | undefined;
  readonly paidInstallmentsCount?: number | undefined;
  readonly status?: BnplInstallmentPlanStatus | undefined;
}

/** A plan that can be repaid in full before its time. */
export interface BnplFerInstallmentPlan {
  readonly id?: string | undefined;
  readonly name?: string | undefined;
  readonly ferEnabled?: boolean | undefined;
  readonly expirationDate?: DateTime | undefined;
  readonly repaymentAmount?: Decimal | undefined;
}
