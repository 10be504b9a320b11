/*
 * Describes a loan, its instalments and the parts of each instalment as nested, read-only data.
 * The loan takes most of its fields straight from the service's response type, so a change of type
 * there reaches the screens, and a renamed field breaks the build here. Instalments and their
 * status have types of their own.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { LoanCardOverviewDetailResponse } from 'selfcareapi/loans';
import type { ContractStatus } from 'tiro_domain';

type LoanInstallmentType = 'standard' | 'extraOrdinary' | 'earlyRepaid' | 'terminated';

export type LoanInstallmentStatus =
  'paid' | 'unpaid' | 'paymentHoliday' | 'overdue' | 'upcoming' | 'waived' | 'freeInstallment';

/**
 * Upper and lower case matter in these codes.
 */
export type LoanInstallmentItemTypeCode =
  'f' | 'i' | 'p' | 's' | 'o' | 'fT' | 'iT' | 'sT' | 'sAI' | 'iF' | 'pP' | 'gP';

/** An instalment loan as its screens show it. */
export interface LoanDetail
  extends Pick<
    LoanCardOverviewDetailResponse,
    | 'loanType'
    | 'commodityDescription'
    | 'productName'
    | 'productImageUrl'
    | 'outstandingRepaymentAmount'
    | 'totalRepaymentAmount'
    | 'nextInstallment'
    | 'nextPaymentDueDate'
    | 'recommendedDueDate'
    | 'loanAmount'
    | 'term'
    | 'emiAmount'
    | 'contractNumber'
    | 'startDate'
    | 'endDate'
    | 'interest'
    | 'processingFee'
    | 'norvikFee'
    | 'currency'
    | 'totalInstallmentsCount'
    | 'fullyPaidInstallmentsCount'
    | 'fees'
    | 'repaymentData'
    | 'giftPaymentBanner'
  > {
  /**
   * May be missing altogether, which is not the same as an empty list.
   */
  readonly installments?: readonly LoanInstallmentDetail[] | undefined;
  readonly contractStatus: ContractStatus;
  readonly repaymentEligible?: boolean | undefined;
}

/**
 * Nearly everything is optional, so a reader must cope with an instalment without a date, value or
 * number. The type doesn't tie `status` to `paidAmount`: neither can be derived from the other
 * here.
 */
export interface LoanInstallmentDetail {
  readonly type?: LoanInstallmentType | undefined;
  readonly value?: Decimal | undefined;
  readonly status?: LoanInstallmentStatus | undefined;
  readonly date?: DateTime | undefined;
  readonly installmentNumber?: number | undefined;
  readonly paidAmount?: Decimal | undefined;
  readonly repaymentDate?: DateTime | undefined;
  /**
   * Always a list, so it can be gone through without a check; an instalment without parts has an
   * empty one.
   */
  readonly installmentItems: readonly LoanInstallmentItem[];
}

/** One part of an instalment: a fee, the interest, the principal. */
export interface LoanInstallmentItem {
  readonly label?: string | undefined;
  readonly amount?: Decimal | undefined;
  readonly typeCode?: LoanInstallmentItemTypeCode | undefined;
}
