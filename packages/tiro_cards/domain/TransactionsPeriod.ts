import { Temporal } from 'temporal-polyfill';

export interface FullRange {
  readonly start: Temporal.PlainDate;
  readonly end: Temporal.PlainDate;
}

/** Up to today, or from one day to another. */
export type TransactionsPeriod = 'tenDays' | 'thirtyDays' | FullRange;

export interface TransactionsFilter {
  readonly startDate?: Temporal.PlainDate | undefined;
  readonly endDate?: Temporal.PlainDate | undefined;
  /** The latest come first. */
  readonly limit?: number | undefined;
}

/** The latest ones where no period is chosen. */
export function filterOf(
  period: TransactionsPeriod | undefined,
  today: Temporal.PlainDate,
): TransactionsFilter {
  if (!period) return { limit: 20 };
  if (typeof period === 'object') return { startDate: period.start, endDate: period.end };
  return { startDate: today.subtract({ days: period === 'tenDays' ? 10 : 30 }) };
}

/** A range that began is three months long at most. A day that the third month lacks counts on into the next. */
export function latestEnd(start: Temporal.PlainDate, today: Temporal.PlainDate): Temporal.PlainDate {
  const last = start
    .with({ day: 1 })
    .add({ months: 3 })
    .add({ days: start.day - 1 });
  return Temporal.PlainDate.compare(last, today) < 0 ? last : today;
}
