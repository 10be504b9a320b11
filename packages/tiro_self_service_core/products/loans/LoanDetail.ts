import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { ContractStatus, RepaymentData } from 'tiro_domain';

type LoanContractType = 'cash' | 'mobile';

/** Whether the customer has earned the free instalment that their loan promises. */
type LoanGiftPaymentBannerStatus = 'waitingForFulfillment' | 'conditionsBroken' | 'conditionsFulfilled';

type LoanInstallmentType = 'standard' | 'extraOrdinary' | 'earlyRepaid' | 'terminated';

export type LoanInstallmentStatus =
  'paid' | 'unpaid' | 'paymentHoliday' | 'overdue' | 'upcoming' | 'waived' | 'freeInstallment';

export type LoanInstallmentItemTypeCode =
  'f' | 'i' | 'p' | 's' | 'o' | 'fT' | 'iT' | 'sT' | 'sAI' | 'iF' | 'pP' | 'gP';

/** An instalment loan as its screens show it. */
export interface LoanDetail {
  readonly loanType?: LoanContractType | undefined;
  readonly commodityDescription?: string | undefined;
  readonly productName?: string | undefined;
  readonly productImageUrl?: string | undefined;
  readonly outstandingRepaymentAmount?: Decimal | undefined;
  readonly totalRepaymentAmount?: Decimal | undefined;
  readonly nextInstallment?: Decimal | undefined;
  readonly nextPaymentDueDate?: DateTime | undefined;
  readonly recommendedDueDate?: DateTime | undefined;
  readonly loanAmount?: Decimal | undefined;
  readonly term?: number | undefined;
  readonly emiAmount?: Decimal | undefined;
  readonly contractNumber?: string | undefined;
  readonly startDate?: DateTime | undefined;
  readonly endDate?: DateTime | undefined;
  readonly interest?: Decimal | undefined;
  readonly processingFee?: Decimal | undefined;
  readonly norvikFee?: Decimal | undefined;
  readonly currency?: string | undefined;
  readonly totalInstallmentsCount?: number | undefined;
  readonly fullyPaidInstallmentsCount?: number | undefined;
  readonly installments?: readonly LoanInstallmentDetail[] | undefined;
  readonly fees?: readonly LoanFee[] | undefined;
  readonly contractStatus: ContractStatus;
  readonly repaymentEligible?: boolean | undefined;
  readonly repaymentData?: RepaymentData | undefined;
  readonly giftPaymentBanner?: LoanGiftPaymentBannerStatus | undefined;
}

export interface LoanInstallmentDetail {
  readonly type?: LoanInstallmentType | undefined;
  readonly value?: Decimal | undefined;
  readonly status?: LoanInstallmentStatus | undefined;
  readonly date?: DateTime | undefined;
  readonly installmentNumber?: number | undefined;
  readonly paidAmount?: Decimal | undefined;
  readonly repaymentDate?: DateTime | undefined;
  readonly installmentItems: readonly LoanInstallmentItem[];
}

/** One part of an instalment: a fee, the interest, the principal. */
export interface LoanInstallmentItem {
  readonly label?: string | undefined;
  readonly amount?: Decimal | undefined;
  readonly typeCode?: LoanInstallmentItemTypeCode | undefined;
}

interface LoanFee {
  readonly value?: Decimal | undefined;
}
