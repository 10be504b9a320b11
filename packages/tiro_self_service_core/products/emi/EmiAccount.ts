import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { EmiCardOverviewDetailResponse } from 'selfcareapi/emi';
import type { ContractStatus } from 'tiro_domain';
import type { MoneyAmount } from '../MoneyAmount.ts';

/** The account of a Pellor card, whose purchases are paid in instalments. */
export interface EmiCardOverviewDetail
  extends Pick<
    EmiCardOverviewDetailResponse,
    | 'availableLimit'
    | 'limitUsed'
    | 'totalLimit'
    | 'nextDueDate'
    | 'nextInstallmentValue'
    | 'nextInstallmentStatus'
    | 'currency'
  > {
  readonly overduePaymentAlert: boolean;
  readonly isBlocked: boolean;
  readonly isTerminated: boolean;
  readonly contractStatus: ContractStatus;
}

type EmiTransactionType = 'repayment' | 'payment' | 'insurance' | 'fee' | 'dalvor';

/** What was booked on such an account. */
export interface EmiHistoryItem {
  readonly id: string;
  readonly date: DateTime;
  readonly processingTime?: DateTime | undefined;
  readonly amount?: Decimal | undefined;
  readonly currency?: string | undefined;
  readonly title?: string | undefined;
  readonly type?: EmiTransactionType | undefined;
  /** By which its documents are found. */
  readonly loanCode?: string | undefined;
  /** None where it is paid at once. */
  readonly installmentPlanId?: string | undefined;
  /** Instalments of it are still to be paid. */
  readonly isInInstalments: boolean;
  /** The plan was given up. */
  readonly isPlanOff: boolean;
}

/** What a shop has asked for and not collected yet. */
export interface EmiAuthorizationItem {
  /** The back-end has no name for it: its place in the list. */
  readonly id: string;
  readonly date: DateTime;
  readonly cardAcceptorName?: string | undefined;
  readonly direction?: 'debit' | 'credit' | undefined;
  readonly holdAmount: MoneyAmount;
}

/** How a purchase is paid in instalments. */
export interface EmiInstalmentDetail {
  readonly productName?: string | undefined;
  readonly productImageUrl?: string | undefined;
  readonly repaymentAmount?: Decimal | undefined;
  readonly outstandingRepaymentAmount?: Decimal | undefined;
  readonly nextInstalment?: Decimal | undefined;
  readonly nextPaymentDueDate?: DateTime | undefined;
  readonly paidInstalmentsCount: number;
  readonly totalInstalmentsCount: number;
  readonly currency?: string | undefined;
  readonly emis: readonly EmiItem[];
}

export interface EmiItem {
  readonly number?: number | undefined;
  readonly date?: DateTime | undefined;
  readonly amount?: Decimal | undefined;
  readonly paidAmount?: Decimal | undefined;
  readonly principleRepayment?: Decimal | undefined;
  readonly interest?: Decimal | undefined;
  readonly state: 'unpaid' | 'paid' | 'late' | 'partiallyPaid' | 'paymentHoliday';
}
