/*
 * Pins the first and last valid day of each card date, for the default windows and for the classic
 * ones. Leap days and month ends are included, since both shift when years are subtracted.
 */
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { cardWindows, classicWindows } from './dates.ts';

// From 31 January 2024, the first issue date is 1 January 2009 plus 32 days, which gives 2
// February.
test.each([
  ['2024-03-15', 'dateOfBirth', '1964-03-15', '2006-03-15'],
  ['2024-03-15', 'issueDate', '2009-03-17', '2024-03-15'],
  ['2024-03-15', 'expiryDate', '2024-03-17', '2124-03-15'],
  ['2024-02-29', 'dateOfBirth', '1964-02-29', '2006-03-01'],
  ['2024-01-31', 'issueDate', '2009-02-02', '2024-01-31'],
] as const)('on %s, a valid %s lies between %s and %s', (today, date, first, last) => {
  const { firstDate, lastDate } = cardWindows(Temporal.PlainDate.from(today))[date];
  expect([`${firstDate}`, `${lastDate}`]).toEqual([first, last]);
});

// The classic windows open two days earlier for issue and one day earlier for expiry.
test.each([
  ['2024-03-15', 'issueDate', '2009-03-15', '2024-03-15'],
  ['2024-02-29', 'issueDate', '2009-03-01', '2024-02-29'],
  ['2024-03-15', 'expiryDate', '2024-03-16', '2124-03-15'],
] as const)('on %s, the classic way takes a %s between %s and %s', (today, date, first, last) => {
  const { firstDate, lastDate } = classicWindows(Temporal.PlainDate.from(today))[date];
  expect([`${firstDate}`, `${lastDate}`]).toEqual([first, last]);
});
