import type { Decimal } from 'decimal.js';
import type { Temporal } from 'temporal-polyfill';

const lumarTransactionFeeCalculationMethods = ['percentage', 'fixed'] as const;
type LumarTransactionFeeCalculationMethod = (typeof lumarTransactionFeeCalculationMethods)[number];

const roundingTypes = ['up', 'down', 'truncate', 'math'] as const;
export type RoundingType = (typeof roundingTypes)[number];

const lumarDrawdownStatuses = [
  'unknownError',
  'success',
  'insufficientBalance',
  'otpError',
  'otpMaxAttemptsReached',
] as const;
export type LumarDrawdownStatus = (typeof lumarDrawdownStatuses)[number];

const lumarSpeedometerPointTypes = ['overDuePayment', 'minPayment', 'fullRepayment'] as const;
type LumarSpeedometerPointType = (typeof lumarSpeedometerPointTypes)[number];

/** The terms of drawing money from the credit line, read before the customer chooses an amount. */
export interface LumarDrawdownDetail {
  readonly availableLimit: Decimal;
  readonly totalLimit?: Decimal | undefined;
  readonly annualisedRateOfInterest?: Decimal | undefined;
  /** A percentage or an amount, by the calculation method. */
  readonly transactionFee?: Decimal | undefined;
  readonly transactionFeeCalculationMethod?: LumarTransactionFeeCalculationMethod | undefined;
  readonly transactionFeeRoundingType?: RoundingType | undefined;
  readonly transactionFeeRoundingScale?: Decimal | undefined;
  readonly transactionFeeMaxAmount?: Decimal | undefined;
  readonly transactionFeeMinAmount?: Decimal | undefined;
  /** A fee below the minimum is not charged. */
  readonly transactionFeeMinAmountToZero?: boolean | undefined;
  readonly accountHolder?: string | undefined;
  readonly bankName?: string | undefined;
  readonly accountNumber?: string | undefined;
  readonly currency: string;
}

/** A drawdown on its way from the amount to the confirmation. */
export interface LumarDrawdownData {
  readonly detail: LumarDrawdownDetail;
  readonly contractNumber: string;
  readonly drawdown: Decimal;
  /** None where the terms have none. */
  readonly transactionFee?: Decimal | undefined;
  /** The largest amount that can be drawn with its fee. */
  readonly transactionMaxAmount: Decimal;
  readonly submissionDate: Temporal.PlainDateTime;
  /** Known once the drawdown is confirmed. */
  readonly transactionId?: string | undefined;
}

/** How far the balance is from each payment that counts. */
export interface LumarSpeedometerDataModel {
  readonly contractIds: readonly string[];
  readonly outstandingAmount?: Decimal | undefined;
  readonly currency: string;
  readonly checkpoints: readonly LumarSpeedometerPointModel[];
}

interface LumarSpeedometerPointModel {
  readonly value?: Decimal | undefined;
  readonly type?: LumarSpeedometerPointType | undefined;
}
