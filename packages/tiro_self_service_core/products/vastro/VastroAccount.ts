import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { VastroOverviewDetailResponse } from 'selfcareapi/vastro';
import type { AccountOverview } from '../AccountOverview.ts';

/** One booked transaction or authorisation of a Vastro credit line. */
export interface VastroTransaction {
  readonly id: string;
  readonly date: DateTime;
  readonly postingDate?: DateTime | undefined;
  readonly amount: Decimal;
  readonly currency: string;
  readonly title?: string | undefined;
  readonly transactionType: 'transaction' | 'authorization';
  readonly sourceTransactionType?: string | undefined;
  readonly merchant?: string | undefined;
}

/** A Vastro credit line as its dashboard shows it. */
export interface VastroOverviewDetailData
  extends AccountOverview,
    Pick<VastroOverviewDetailResponse, 'repaymentData' | 'minimumAmountDue' | 'blockReasons'> {
  readonly availableLimit: Decimal;
  readonly outstandingAmount: Decimal;
  readonly totalLimit: Decimal;
  readonly isOverdue: boolean;
}
