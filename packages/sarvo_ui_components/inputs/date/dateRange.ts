import { Temporal } from 'temporal-polyfill';

/** Both days belong to it. One is missing until the customer has chosen it. */
export interface DateRange {
  readonly start?: Temporal.PlainDate | undefined;
  readonly end?: Temporal.PlainDate | undefined;
}

/** What a tap on a day makes of a range: the first begins it, the second ends it, the third begins another. */
export function choose({ start, end }: DateRange, day: Temporal.PlainDate): DateRange {
  if (!start || end || Temporal.PlainDate.compare(day, start) < 0) return { start: day };
  return day.equals(start) ? {} : { start, end: day };
}
