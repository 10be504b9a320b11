import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';

/** A contract that the customer comes to pay for: an instalment loan or an account. */
export type RepaymentContract =
  | { readonly contractType: 'cel'; readonly loanContract: RepaymentLoanContract }
  | { readonly contractType: 'rel'; readonly relContract: RepaymentRelContract };

export interface RepaymentLoanContract {
  readonly contractNumber: string;
  readonly contractType: string;
  readonly loanType: string;
  readonly contractStatus: string;
  readonly productImageUrl?: string | undefined;
  readonly productName?: string | undefined;
  readonly dueDate?: DateTime | undefined;
  readonly dueAmount?: Decimal | undefined;
}

export interface RepaymentRelContract {
  readonly accountNumber: string;
  readonly contractType: string;
  readonly contractStatus: string;
  readonly currency: string;
  readonly minimumDueAmount?: Decimal | undefined;
  readonly totalAmountDue?: Decimal | undefined;
  readonly dueDate?: DateTime | undefined;
}
