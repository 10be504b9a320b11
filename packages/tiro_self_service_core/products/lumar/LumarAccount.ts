/*
 * Describes the data of a Lumar credit line: its dashboard, its transactions and its monthly bills
 * with their instalments. It holds types alone, so nothing of it remains at runtime. Amounts are
 * `Decimal` throughout, which spares sums the rounding errors of plain numbers.
 */
import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { LumarCardOverviewDetailResponse } from 'selfcareapi/lumar';
import type { ContractStatus } from 'tiro_domain';

export type MonthlyBillPaymentState = 'unpaid' | 'paid' | 'overdue' | 'upcoming';
type MonthlyBillInstallmentType = 'unknown' | 'regular' | 'extraOrdinary';

/** A Lumar credit line as its dashboard shows it. */
export interface LumarCardOverviewDetailData
  extends Pick<
    LumarCardOverviewDetailResponse,
    | 'availableLimit'
    | 'outstandingAmount'
    | 'totalLimit'
    | 'currency'
    | 'nextDueDate'
    | 'lastMonthBillValue'
    | 'lastMonthBillDueDate'
    | 'holdBalance'
    | 'ownFunds'
    | 'startDate'
    | 'interestRate'
    | 'isBlocked'
    | 'isTerminated'
    | 'lastMonthBillPaymentState'
  > {
  readonly overduePaymentAlert: boolean;
  /**
   * Declared here and not picked from the response, so it follows the domain's own type, whatever
   * the API calls its statuses.
   */
  readonly contractStatus: ContractStatus;
}

export interface LumarTransaction {
  /**
   * Always present, unlike `number`, so this is the one to tell transactions apart by.
   */
  readonly id: string;
  /** What customers are told as its identifier, where it has one. */
  readonly number?: string | undefined;
  readonly date: DateTime;
  readonly sortedAt?: DateTime | undefined;
  readonly title?: string | undefined;
  readonly amount: Decimal;
  readonly currency: string;
  /** An authorisation is promised, and not booked yet. */
  readonly transactionType: 'authorization' | 'transaction';
}

/**
 * Every field may be missing, so a reader has to cope with a bill that has no amount, state or
 * date. The same holds for each instalment in it.
 */
export interface LumarMonthlyBill {
  readonly amount?: Decimal | undefined;
  readonly paidAmount?: Decimal | undefined;
  readonly currency?: string | undefined;
  readonly state?: MonthlyBillPaymentState | undefined;
  readonly date?: DateTime | undefined;
  /**
   * A missing list and an empty one are both allowed, so check for undefined before going through
   * it.
   */
  readonly instalments?: readonly LumarMonthlyBillInstallment[] | undefined;
}

interface LumarMonthlyBillInstallment {
  readonly amount?: Decimal | undefined;
  readonly currency?: string | undefined;
  readonly title?: string | undefined;
  readonly type?: MonthlyBillInstallmentType | undefined;
}
