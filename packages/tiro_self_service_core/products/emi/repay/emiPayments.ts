/*
 * Turns the reply about an EMI account into the amounts, levels and dial scale that a repayment is
 * judged by. `readPayments` runs first, and its result goes to `levelOf` and `messageOf` together
 * with the amount chosen. The levels are adjusted where amounts coincide or contradict each other,
 * while the messages compare with the amounts as they came. Amounts stay Decimal throughout, so
 * equality is exact.
 */
import { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';
import type { SpeedometerDataResponse, SpeedometerPointType } from 'selfcareapi/emi';
import type { DialScale } from '../../../dial/dialScale.ts';
import type { PaymentLevel } from '../../../dial/RepaymentDial.tsx';

/** What can be repaid on an EMI account, and which amounts mean something. */
export interface EmiPayments {
  readonly contractIds: readonly string[];
  readonly currency: string;
  readonly balance: Decimal;
  /** From when on there is interest. */
  readonly chargedDate?: DateTime | undefined;
  readonly minimum?: Decimal | undefined;
  readonly lastMonth?: Decimal | undefined;
  readonly full?: Decimal | undefined;
  /** Repays one of the account's loans. */
  readonly oneLoan?: Decimal | undefined;
  readonly scale: DialScale;
  /** Where another level begins. */
  readonly levels: Readonly<Partial<Record<'minimum' | 'more' | 'full', Decimal>>>;
}

const zero = new Decimal(0);

export function readPayments(reply: SpeedometerDataResponse): EmiPayments {
  const { contractIdList = [], currency, actualBalance = zero, chargedDate } = reply;
  // Without it, nobody knows what an amount means.
  if (!currency) throw new Error('The amounts to repay have no currency');
  // A checkpoint without a value counts as 0, and one without a type is kept: it still takes part
  // in the comparison with its neighbour and in the fallback for the maximum.
  const points = (reply.checkpoints ?? []).map(({ value = zero, type }) => ({ value, type }));
  // If a type occurs twice, the first one counts.
  const first = (wanted: SpeedometerPointType) => points.find(({ type }) => type === wanted)?.value;
  const [minimum, lastMonth, full] = [first('minPayment'), first('lastMonthPayment'), first('fullPayment')];

  // A minimum equal to last month's or the full payment is no level of its own. With 500 for both
  // minimum and full, the minimum level becomes 0, so that no amount is too little for the dial.
  const isMinimum = isDue(minimum) && !lastMonth?.eq(minimum) && !full?.eq(minimum);
  // Last month's payment must lie between the minimum and the full payment, bounds included. A
  // bound that is missing or 0 doesn't limit it.
  const isLastMonth = isDue(lastMonth) && !isBelow(lastMonth, minimum) && !isBelow(full, lastMonth);
  const isFull = isDue(full) && !isBelow(full, minimum);
  const levels = {
    ...(minimum && { minimum: isMinimum ? minimum : zero }),
    ...(isLastMonth && { more: lastMonth }),
    ...(isFull && { full }),
  };

  // The maximum is the end of the scale and no stop on it.
  const isStop = ({ type }: (typeof points)[number]) =>
    type !== undefined &&
    type !== 'maxPayment' &&
    (type !== 'lastMonthPayment' || isLastMonth) &&
    (type !== 'fullPayment' || isFull);
  // One that is less than the one before is none, whatever it is called.
  const stops = points.filter((it, index) => isStop(it) && !points[index - 1]?.value.greaterThan(it.value));
  // Starting from zero gives an empty list a maximum of 0.
  const max = first('maxPayment') ?? Decimal.max(zero, ...points.map(({ value }) => value));
  return {
    contractIds: contractIdList,
    currency,
    balance: actualBalance,
    chargedDate,
    minimum,
    lastMonth,
    full,
    oneLoan: first('basic'),
    levels,
    scale: {
      max,
      minimum: levels.minimum,
      full: levels.full,
      stops: [...new Map(stops.map(({ value }) => [value.toString(), value])).values()],
    },
  };
}

/**
 * Zero and a missing amount both count as not due.
 */
const isDue = (amount: Decimal | undefined): amount is Decimal => amount?.greaterThan(0) === true;

/** An amount that is not due is no bound. */
const isBelow = (amount: Decimal | undefined, bound: Decimal | undefined) =>
  isDue(bound) && amount !== undefined && isDue(amount) && amount.lessThan(bound);

export function levelOf({ levels }: EmiPayments, amount: Decimal): PaymentLevel {
  // Each bound belongs to the level that it opens, as only a strictly greater bound holds an
  // amount back. With 100.5, 300 and 500, paying 300 gives `more` and 500 gives `full`. A missing
  // level is skipped.
  if (levels.minimum?.greaterThan(amount)) return 'tooLittle';
  if (levels.more?.greaterThan(amount)) return 'minimum';
  return levels.full?.greaterThan(amount) ? 'more' : 'full';
}

/** What it means to pay so much. */
export function messageOf({ minimum, lastMonth, full, oneLoan, scale }: EmiPayments, amount: Decimal) {
  if (minimum?.greaterThan(amount)) return 'payAtLeatMinAmount';
  // Comes after the minimum, so 0 still reads as too little where something is due, and before the
  // maximum, so that 0 isn't praised when the maximum is 0 too.
  if (amount.isZero()) return undefined;
  // Must precede the comparisons below: 2000 is also past a loan of 900 and would otherwise get
  // that loan's message.
  if (amount.eq(scale.max)) return 'speedometerWellDone';
  if (!full) return undefined;
  if (amount.lessThan(full)) {
    return lastMonth?.lessThanOrEqualTo(amount) ? 'speedometerYourePayingMore' : 'youArePayingMinimumAmount';
  }
  if (lastMonth?.greaterThan(amount)) return 'youArePayingMinimumAmount';
  // With a full payment of 500 and a loan of 900, 500 reads as paying all and 900 as repaying the
  // loan.
  return oneLoan?.lessThanOrEqualTo(amount) ? 'youAreRepayingOffOneOfYourLoans' : 'speedometerYourePayingAll';
}
