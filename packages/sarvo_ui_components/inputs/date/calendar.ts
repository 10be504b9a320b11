import { Temporal } from 'temporal-polyfill';

type PlainDate = Temporal.PlainDate;

/** The days that may be chosen, both bounds included. */
export interface DateBounds {
  readonly firstDate: PlainDate;
  readonly lastDate: PlainDate;
}

const { compare } = Temporal.PlainDate;
const beginOf = (date: PlainDate) => date.with({ day: 1 });

export function isValidDate(date: PlainDate, { firstDate, lastDate }: DateBounds): boolean {
  return compare(date, firstDate) >= 0 && compare(date, lastDate) <= 0;
}

/** Whether any day of the date's month may be chosen. */
export function isValidMonth(date: PlainDate, { firstDate, lastDate }: DateBounds): boolean {
  const month = beginOf(date);
  return compare(month, beginOf(firstDate)) >= 0 && compare(month, beginOf(lastDate)) <= 0;
}

export function isFromActiveMonth(date: PlainDate, month: PlainDate): boolean {
  return beginOf(date).equals(beginOf(month));
}

/** The nearest day that may be chosen. */
export function nearestDate(date: PlainDate, { firstDate, lastDate }: DateBounds): PlainDate {
  const upTo = compare(date, lastDate) > 0 ? lastDate : date;
  return compare(upTo, firstDate) < 0 ? firstDate : upTo;
}

/** How many months the second date's month comes after the first's. */
export function monthsBetween(from: PlainDate, to: PlainDate): number {
  return 12 * (to.year - from.year) + to.month - from.month;
}

/** The first day of the month that many months later. */
export function addMonths(date: PlainDate, months: number): PlainDate {
  return beginOf(date).add({ months });
}

/** How many days before Monday a week begins. */
export type WeekLead = 0 | 1;

/**
 * The weeks shown for a month, from Monday on or from Sunday: the whole month and the week after it, in at most six
 * rows.
 */
export function weeksOf(month: PlainDate, lead: WeekLead = 0): readonly (readonly PlainDate[])[] {
  const firstDay = beginOf(month);
  const begin = firstDay.subtract({ days: (firstDay.dayOfWeek - 1 + lead) % 7 });
  const end = firstDay.with({ day: firstDay.daysInMonth }).add({ days: 7 });
  const weeks = Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => begin.add({ days: 7 * week + day })),
  );
  return weeks.filter(([first]) => first !== undefined && compare(first, end) <= 0);
}
