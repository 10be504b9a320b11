/*
 * Describes a Vastro credit line: its overview and the entries of its history. Contract status,
 * account status and repayment data reuse the shared contract types, so a status added there is
 * allowed here too.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime, FullNameData } from 'sarvo_shared_core';
import type { AccountStatus, ContractStatus, RepaymentData } from '../contracts/Contract.ts';

/** One booked transaction or authorisation of a Vastro credit line. */
export interface VastroTransaction {
  readonly id: string;
  readonly date: DateTime;
  readonly postingDate?: DateTime | undefined;
  readonly amount: Decimal;
  readonly currency: string;
  readonly title?: string | undefined;
  /**
   * Booked entries and authorisations share one type, and this field alone is sure to tell them
   * apart.
   */
  readonly transactionType: 'transaction' | 'authorization';
  readonly sourceTransactionType?: string | undefined;
  readonly merchant?: string | undefined;
}

/** A Vastro credit line as its dashboard shows it. */
export interface VastroOverviewDetailData extends Required<FullNameData> {
  /**
   * The name fields inherited above are made mandatory by Required, so whoever builds this object
   * has to supply them all.
   */
  readonly availableLimit: Decimal;
  readonly outstandingAmount: Decimal;
  readonly totalLimit: Decimal;
  readonly contractStatus: ContractStatus;
  readonly accountStatus: AccountStatus;
  readonly currency: string;
  readonly startDate?: DateTime | undefined;
  readonly isBlocked: boolean;
  readonly isOverdue: boolean;
  readonly totalAmountDue?: Decimal | undefined;
  readonly repaymentData?: RepaymentData | undefined;
  readonly minimumAmountDue?: Decimal | undefined;
  readonly blockReasons?: readonly string[] | undefined;
}
