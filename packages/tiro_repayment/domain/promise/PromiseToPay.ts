import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { Temporal } from 'temporal-polyfill';

/** What the customer promises: to pay so much on that day. */
export interface PromiseToPay {
  readonly entityId: string;
  readonly promiseDate: Temporal.PlainDateTime;
  readonly promiseAmount: Decimal;
}

/** What has become of a promise. */
export interface RepaymentPtpEvaluation {
  /** In lower case; the app knows "active", "processing" and "rejected". */
  readonly status?: string | undefined;
  readonly promiseDate?: DateTime | undefined;
  readonly promiseAmount?: Decimal | undefined;
}

/** Of the same contract: it can only promise one payment for a day. */
export const isForDay = ({ promiseDate }: RepaymentPtpEvaluation, day: Temporal.PlainDate): boolean =>
  promiseDate?.toPlainDate().equals(day) === true;

/** Whether, and within which limits, the customer can promise to pay for a contract. */
export interface RepaymentPtpContract {
  /** The contract's number. */
  readonly entityId: string;
  readonly ptpEligible: boolean;
  readonly hasActivePTP: boolean;
  readonly lastPTP: RepaymentPtpEvaluation;
  readonly minimumAmount?: Decimal | undefined;
  /** What is due now. */
  readonly totalAmount?: Decimal | undefined;
  /** By how many days the payment can be put off. */
  readonly maximalLength?: number | undefined;
  /** Days past due; negative while some are left. */
  readonly dpd?: number | undefined;
  readonly dueDate?: DateTime | undefined;
}
