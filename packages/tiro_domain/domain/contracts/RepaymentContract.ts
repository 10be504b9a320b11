import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';

/** A contract that the customer comes to pay for: an instalment loan or an account. */
export type RepaymentContract =
  | { readonly contractType: 'cel'; readonly loanContract: RepaymentLoanContract }
  | { readonly contractType: 'rel'; readonly relContract: RepaymentRelContract };

/** Whoever opens repayment may know the number alone; the rest comes with the list of contracts. */
export interface RepaymentLoanContract {
  readonly contractNumber: string;
  readonly contractType?: string | undefined;
  /** "cash" in any letter case for a loan in cash. */
  readonly loanType?: string | undefined;
  readonly contractStatus?: string | undefined;
  readonly productImageUrl?: string | undefined;
  readonly productName?: string | undefined;
  readonly dueDate?: DateTime | undefined;
  readonly dueAmount?: Decimal | undefined;
  /** Zero where nothing has to be paid now. */
  readonly totalOutstandingDebt?: Decimal | undefined;
  /** Days past due. */
  readonly dpd?: number | undefined;
}

/** As for `RepaymentLoanContract`. */
export interface RepaymentRelContract {
  readonly accountNumber: string;
  readonly accountStatus?: string | undefined;
  readonly contractType?: string | undefined;
  /** "BNPL" for a buy-now-pay-later account, "VASTRO" for that credit line; all others are credit cards. */
  readonly kubProductType?: string | undefined;
  readonly contractStatus?: string | undefined;
  readonly currency?: string | undefined;
  readonly minimumDueAmount?: Decimal | undefined;
  readonly totalAmountDue?: Decimal | undefined;
  readonly dueDate?: DateTime | undefined;
  readonly dpd?: number | undefined;
  readonly outstandingBalance?: Decimal | undefined;
}
