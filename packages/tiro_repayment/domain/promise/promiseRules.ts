import { Decimal } from 'decimal.js';
import { toLocal } from 'sarvo_shared_core';
import type { Temporal } from 'temporal-polyfill';
import type { RepaymentPtpContract, RepaymentPtpEvaluation } from './PromiseToPay.ts';

/** Where a customer who wants to promise stands. */
type PromiseStep = 'canPromise' | 'isProcessing' | 'hasPromised' | 'isRefused';

export function promiseStepOf({ ptpEligible, hasActivePTP, lastPTP }: RepaymentPtpContract): PromiseStep {
  if (ptpEligible) return 'canPromise';
  return hasActivePTP ? stepAfter(lastPTP) : 'isRefused';
}

function stepAfter({ status }: RepaymentPtpEvaluation): PromiseStep {
  switch (status) {
    case 'active':
      return 'hasPromised';
    case 'processing':
      return 'isProcessing';
    case 'rejected':
      return 'isRefused';
    default:
      return 'canPromise';
  }
}

const defaultMinimum = new Decimal(50_000);

/** The least that can be promised, which is never more than all that is due. */
export function minimumPromise({
  minimumAmount = defaultMinimum,
  totalAmount,
}: RepaymentPtpContract): Decimal {
  const minimum = minimumAmount.ceil();
  return totalAmount?.lt(minimum) ? totalAmount : minimum;
}

export const canBePromised = (contract: RepaymentPtpContract, amount: Decimal): boolean =>
  amount.gt(0) && amount.gte(minimumPromise(contract)) && !contract.totalAmount?.lt(amount);

/** So many days after the due date, or from today where that has passed. */
export function promisedDate(
  { dpd = 0, dueDate }: RepaymentPtpContract,
  days: number,
  today: Temporal.PlainDateTime,
): Temporal.PlainDateTime {
  const start = dpd > 0 || !dueDate ? today : toLocal(dueDate);
  return start.add({ days });
}
