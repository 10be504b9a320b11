import { Decimal } from 'decimal.js';
import type { LumarDrawdownData, LumarDrawdownDetail, RoundingType } from '../LumarDrawdown.ts';

/** Less money is not lent at once. */
export const smallestDrawdown = new Decimal(5000);

/** Long enough for every quotient of amounts and rates that ends, and never above the quotient itself. */
const Exact = Decimal.clone({ precision: 60, rounding: Decimal.ROUND_DOWN });

/** As the lender divides: exactly where the quotient ends, else cut to two places. */
export function divide(dividend: Decimal, divisor: Decimal): Decimal {
  const quotient = new Exact(dividend).dividedBy(divisor);
  const isExact = quotient.times(divisor).equals(dividend);
  return new Decimal(isExact ? quotient : quotient.toDecimalPlaces(2));
}

/** To whole units. */
const roundings: Readonly<Record<RoundingType, (units: Decimal) => Decimal>> = {
  up: (units) => units.plus(0.5).truncated(),
  // The lender calls it so, but never rounds a fee down.
  down: (units) => units.ceil(),
  truncate: (units) => units.truncated(),
  math: (units) => units.toDecimalPlaces(0, Decimal.ROUND_HALF_UP),
};

const none = new Decimal(0);

/** What fees and amounts are rounded to. */
const unitOf = ({ transactionFeeRoundingScale: unit }: LumarDrawdownDetail): Decimal =>
  unit?.greaterThan(0) ? unit : new Decimal(1);

/** What it costs to draw an amount. None where the terms name no fee. */
export function feeOf(amount: Decimal, terms: LumarDrawdownDetail): Decimal | undefined {
  const { transactionFee, transactionFeeCalculationMethod, transactionFeeRoundingType: rounding } = terms;
  const { transactionFeeMinAmount: least = none, transactionFeeMaxAmount: most = none } = terms;
  if (transactionFee === undefined || transactionFeeCalculationMethod === 'fixed') return transactionFee;
  const units = divide(amount.times(transactionFee), unitOf(terms));
  let fee = (rounding ? roundings[rounding](units) : units).times(unitOf(terms));
  if (least.greaterThan(0) && fee.lessThanOrEqualTo(least)) {
    fee = terms.transactionFeeMinAmountToZero ? none : least;
  }
  return most.greaterThan(0) ? Decimal.min(fee, most) : fee;
}

/** The most that can be drawn together with its fee. */
export function largestDrawdown(terms: LumarDrawdownDetail): Decimal {
  const { availableLimit, transactionFee = none, transactionFeeCalculationMethod } = terms;
  if (transactionFeeCalculationMethod === 'fixed') return availableLimit.minus(transactionFee);
  const units = divide(divide(availableLimit, transactionFee.plus(1)), unitOf(terms));
  return units.truncated().times(unitOf(terms));
}

/** What the customer is offered at first. */
export function firstDrawdown(
  contractNumber: string,
  detail: LumarDrawdownDetail,
  submissionDate: LumarDrawdownData['submissionDate'],
): LumarDrawdownData {
  const drawdown = Decimal.min(detail.availableLimit, smallestDrawdown);
  return {
    detail,
    contractNumber,
    drawdown,
    transactionFee: feeOf(drawdown, detail),
    transactionMaxAmount: largestDrawdown(detail),
    submissionDate,
  };
}

export const withAmount = (data: LumarDrawdownData, drawdown: Decimal): LumarDrawdownData => ({
  ...data,
  drawdown,
  transactionFee: feeOf(drawdown, data.detail),
});

export const hasNoLimit = ({ transactionMaxAmount }: LumarDrawdownData): boolean =>
  transactionMaxAmount.lessThan(smallestDrawdown);

/** What can still be drawn afterwards. */
export const remainingLimit = ({ detail, drawdown }: LumarDrawdownData): Decimal =>
  Decimal.max(0, detail.availableLimit.minus(drawdown));

/** "17.5%", with as many decimals as it has, or as many as wanted. */
export function yearlyRate({ annualisedRateOfInterest = none }: LumarDrawdownDetail, decimals?: number) {
  const rate = annualisedRateOfInterest.times(100);
  return `${decimals === undefined ? rate.toFixed() : rate.toFixed(decimals, Decimal.ROUND_HALF_UP)}%`;
}

/** The fee's share of the amount, as legal records have it. */
export function feePercentage({ transactionFee, drawdown }: LumarDrawdownData): string {
  if (transactionFee === undefined || drawdown.isZero()) return 'NA';
  const share = divide(transactionFee, divide(drawdown, new Decimal(100)));
  return `${share.toFixed(2, Decimal.ROUND_HALF_UP)}%`;
}
