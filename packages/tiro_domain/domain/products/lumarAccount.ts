/*
 * Describes a Lumar credit line in three separate shapes: its overview, its transactions and its
 * monthly bills. Nearly all fields are optional, so a reader has to handle a missing value apart
 * from a zero one. Amounts are Decimal, which adds 0.1 and 0.2 to exactly 0.3 where a JavaScript
 * number does not.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { ContractStatus } from '../contracts/Contract.ts';

export type MonthlyBillPaymentState = 'unpaid' | 'paid' | 'overdue' | 'upcoming';
export type MonthlyBillInstallmentType = 'unknown' | 'regular' | 'extraOrdinary';

/** A Lumar credit line as its dashboard shows it. */
export interface LumarCardOverviewDetailData {
  readonly availableLimit?: Decimal | undefined;
  readonly outstandingAmount?: Decimal | undefined;
  readonly totalLimit?: Decimal | undefined;
  readonly currency?: string | undefined;
  readonly nextDueDate?: DateTime | undefined;
  /**
   * The last bill's value, due date and payment state also appear in LumarMonthlyBillsData, under
   * the same names and types.
   */
  readonly lastMonthBillValue?: Decimal | undefined;
  readonly lastMonthBillDueDate?: DateTime | undefined;
  readonly holdBalance?: Decimal | undefined;
  readonly ownFunds?: Decimal | undefined;
  readonly startDate?: DateTime | undefined;
  readonly interestRate?: Decimal | undefined;
  readonly isBlocked?: boolean | undefined;
  readonly isTerminated?: boolean | undefined;
  readonly lastMonthBillPaymentState?: MonthlyBillPaymentState | undefined;
  /**
   * Required, like the contract status below, so both can be read without a check for undefined.
   */
  readonly overduePaymentAlert: boolean;
  readonly contractStatus: ContractStatus;
}

export interface LumarTransactionsData {
  readonly transactions?: readonly LumarTransaction[] | undefined;
  /**
   * Kept apart from the booked ones although both have the same shape: once the lists are merged,
   * no field tells an entry's origin.
   */
  readonly authorizations?: readonly LumarAuthorization[] | undefined;
}

export interface LumarTransaction {
  readonly amount?: Decimal | undefined;
  readonly currency?: string | undefined;
  readonly dateTime?: DateTime | undefined;
  readonly id?: string | undefined;
  readonly title?: string | undefined;
}

/** A payment that is promised and not booked yet. */
export type LumarAuthorization = LumarTransaction;

export interface LumarMonthlyBillsData {
  readonly lastMonthBillValue?: Decimal | undefined;
  readonly lastMonthBillDueDate?: DateTime | undefined;
  readonly lastMonthBillPaymentState?: MonthlyBillPaymentState | undefined;
  /**
   * Undefined and an empty list are both allowed here, and a reader must accept either.
   */
  readonly monthlyBills?: readonly LumarMonthlyBill[] | undefined;
}

export interface LumarMonthlyBill {
  readonly amount?: Decimal | undefined;
  readonly paidAmount?: Decimal | undefined;
  readonly currency?: string | undefined;
  /**
   * Each bill has its own state, with the same four values as the last bill's.
   */
  readonly state?: MonthlyBillPaymentState | undefined;
  readonly date?: DateTime | undefined;
  readonly instalments?: readonly LumarMonthlyBillInstallment[] | undefined;
}

export interface LumarMonthlyBillInstallment {
  readonly amount?: Decimal | undefined;
  readonly currency?: string | undefined;
  readonly title?: string | undefined;
  readonly type?: MonthlyBillInstallmentType | undefined;
}
