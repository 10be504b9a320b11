import { Temporal } from 'temporal-polyfill';
import { cardRules } from './fieldRules.ts';

type PlainDate = Temporal.PlainDate;

/** Both days belong to it. */
interface DateWindow {
  readonly firstDate: PlainDate;
  readonly lastDate: PlainDate;
}

/** The same day in another year. Where that year has no 29 February, it is 1 March. */
export function inYears(date: PlainDate, years: number): PlainDate {
  const { year, month, day } = date;
  return new Temporal.PlainDate(year + years, month, 1).add({ days: day - 1 });
}

export const isWithin = (date: PlainDate | undefined, { firstDate, lastDate }: DateWindow): boolean =>
  date !== undefined &&
  Temporal.PlainDate.compare(date, firstDate) >= 0 &&
  Temporal.PlainDate.compare(date, lastDate) <= 0;

/** When somebody was born who may ask for a loan. */
const birthWindow = (today: PlainDate): DateWindow => ({
  firstDate: inYears(today, -cardRules.oldest),
  lastDate: inYears(today, -18),
});

/** The dates that a valid card of a customer can have. */
export function cardWindows(today: PlainDate) {
  const { year, month, day } = today;
  // A card that is as old as that by today has expired.
  const firstIssue = new Temporal.PlainDate(year - 15, month, 1).add({ days: day + 1 });
  return {
    dateOfBirth: birthWindow(today),
    issueDate: { firstDate: firstIssue, lastDate: today },
    expiryDate: { firstDate: today.add({ days: 2 }), lastDate: inYears(today, 100) },
  } satisfies Readonly<Record<string, DateWindow>>;
}

export type CardWindows = ReturnType<typeof cardWindows>;

/** The same for the classic way. */
export const classicWindows = (today: PlainDate): CardWindows => ({
  dateOfBirth: birthWindow(today),
  issueDate: { firstDate: inYears(today, -15), lastDate: today },
  expiryDate: { firstDate: today.add({ days: 1 }), lastDate: inYears(today, 100) },
});
