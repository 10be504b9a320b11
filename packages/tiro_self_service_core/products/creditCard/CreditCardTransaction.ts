/*
 * Defines the app's own shapes for credit-card transactions, instalment plans, the cost of
 * transferring a plan back, and conversion quotes. The list of statuses is the one value that
 * exists at run time; the status type is derived from it, and creditCardReplies.ts searches the
 * same list to decide which statuses of a reply to keep. The rest is types with readonly fields,
 * which that module fills.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { InstallmentPlan } from '../InstallmentPlan.ts';
import type { MoneyAmount } from '../MoneyAmount.ts';

/**
 * An array rather than a bare union, because toStatus has to search it. `as const` keeps the
 * literal words; without it the type below would widen to string. A word added here is let through
 * at once: 'paid' comes out as 'paid', while a word not listed comes out as undefined.
 */
export const creditCardInstallmentPlanStatuses = [
  'active',
  'cooledOff',
  'transferBackPending',
  'transferredBack',
  'prescribed',
  'paid',
  'cancelled',
  'paidOff',
  'fullEarlyRepaid',
] as const;
export type CreditCardInstallmentPlanStatus = (typeof creditCardInstallmentPlanStatuses)[number];

/** One booked transaction or authorisation. */
export interface CreditCardTransaction {
  readonly id: string;
  readonly date: DateTime;
  readonly postingDate?: DateTime | undefined;
  readonly amount: Decimal;
  /**
   * Stays undefined where the reply has none; toTransaction converts it only if it is there.
   */
  readonly transactionAmount?: MoneyAmount | undefined;
  readonly currency: string;
  readonly title?: string | undefined;
  readonly transactionType: 'transaction' | 'authorization';
  readonly installmentPlanId?: string | undefined;
  readonly isEligibleForConversion?: boolean | undefined;
  readonly sourceTransactionType?: string | undefined;
  readonly merchant?: string | undefined;
  /**
   * An unknown status does not remove these details: the counts stay and only the status inside is
   * undefined.
   */
  readonly instalmentPlanDetails?: CreditCardInstalmentPlanDetails | undefined;
}

interface CreditCardInstalmentPlanDetails {
  /** None where the back-end has a status that the app doesn't know. */
  readonly status?: CreditCardInstallmentPlanStatus | undefined;
  readonly totalInstallmentsCount?: number | undefined;
  readonly paidInstallmentsCount?: number | undefined;
}

/** One instalment plan. */
export interface CreditCardInstallmentPlanOverviewDetail extends InstallmentPlan {
  readonly convertedAmount?: Decimal | undefined;
  readonly conversionDate: DateTime;
  readonly finalDate?: DateTime | undefined;
  readonly status?: CreditCardInstallmentPlanStatus | undefined;
  readonly transferBackDate?: DateTime | undefined;
  readonly transferBackEligibility?: boolean | undefined;
}

/** What giving up an instalment plan would cost. */
export interface CreditCardTransferBackSimulation {
  readonly transferBackAmount: MoneyAmount;
  readonly transferBackFee: MoneyAmount;
  readonly transferBackDate: DateTime;
}

/** One way to pay a transaction in instalments. */
export interface CreditCardIpConversionQuote {
  readonly code: string;
  readonly convertibleAmount?: Decimal | undefined;
  readonly fees?: readonly CreditCardIpConversionQuoteFee[] | undefined;
  readonly monthlyInstallment?: Decimal | undefined;
  readonly monthlyInterestRate?: Decimal | undefined;
  /** How many instalments there are. */
  readonly term: number;
  readonly transactionAmount?: Decimal | undefined;
}

interface CreditCardIpConversionQuoteFee {
  readonly amount?: Decimal | undefined;
  readonly label?: string | undefined;
}
