/*
 * Describes a bill at two depths: `BillAndStatement` is a row of the list and travels on as a
 * route argument, while `BillAndStatementDetail` is loaded for one such row. Facts that may be
 * missing are optional, and the screens leave them out.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { MonthlyBillPaymentState } from '../products/lumar/LumarAccount.ts';

/** The month or so that a statement or bill is about, in local time. */
export interface BillingPeriod {
  /**
   * The list of bills uses this as the key of a row, so it must differ between the bills of an
   * account.
   */
  readonly periodStart: DateTime;
  readonly periodEnd: DateTime;
}

export interface BillAndStatement {
  readonly billingPeriod: BillingPeriod;
  readonly dueDate?: DateTime | undefined;
  readonly paidDate?: DateTime | undefined;
  /**
   * A `Decimal` object is truthy even at zero, so an amount of 0 still counts as given.
   */
  readonly amount?: Decimal | undefined;
  readonly chip?: MonthlyBillPaymentState | undefined;
}

/** What a bill is made of. */
export interface BillAndStatementDetail {
  readonly billingDate?: DateTime | undefined;
  readonly purchaseTransactions?: Decimal | undefined;
  readonly interestFees?: Decimal | undefined;
  readonly otherFees?: Decimal | undefined;
  readonly payments?: Decimal | undefined;
  readonly dueDate?: DateTime | undefined;
  readonly minimumAmountDue?: Decimal | undefined;
  readonly totalAmountDue?: Decimal | undefined;
  readonly chip?: MonthlyBillPaymentState | undefined;
}
