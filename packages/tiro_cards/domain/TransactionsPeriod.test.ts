/*
 * Tests the latest end of a range, across short months and up to today.
 */
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { latestEnd } from './TransactionsPeriod.ts';

// From 30 November, 1 February and 29 days give 2 March, or 1 March in a leap year.
test.each([
  ['2026-11-30', '2027-12-01', '2027-03-02'],
  ['2027-11-30', '2028-12-01', '2028-03-01'],
  ['2026-08-15', '2026-12-31', '2026-11-15'],
  ['2026-12-01', '2026-12-31', '2026-12-31'],
])('a range that begins on %s ends, seen on %s, on %s at the latest', (start, today, end) => {
  const day = (text: string) => Temporal.PlainDate.from(text);
  expect(String(latestEnd(day(start), day(today)))).toBe(end);
});
