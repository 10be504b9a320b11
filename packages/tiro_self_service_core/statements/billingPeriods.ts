import { epochMilliseconds, toLocal } from 'sarvo_shared_core';
import type { StatementEntry } from 'selfcareapi/documents';
import type { BillingPeriod } from './Bill.ts';

/** Nothing where the period has no bounds: then its document can't be asked for. */
export function toPeriod({ periodStart, periodEnd }: StatementEntry = {}): BillingPeriod | undefined {
  return periodStart && periodEnd
    ? { periodStart: toLocal(periodStart), periodEnd: toLocal(periodEnd) }
    : undefined;
}

export const newestFirst = (a: BillingPeriod, b: BillingPeriod): number =>
  epochMilliseconds(b.periodStart) - epochMilliseconds(a.periodStart);
