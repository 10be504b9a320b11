/*
 * Moves today past both candidate days of one due date: 14 May, six days before it, then 20 May
 * itself, then neither.
 */
import { mediumDate, parseDateTime } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { dayToRemind } from './dayToRemind.ts';

test.each([
  ['2026-05-01', '14/05/2026'],
  ['2026-05-14', '14/05/2026'],
  ['2026-05-15', '20/05/2026'],
  ['2026-05-20', '20/05/2026'],
  ['2026-05-21', undefined],
])('on %s, a payment due on 20 May is remembered on %s', (today, day) => {
  // Today is at 23:00 and the payment at midnight, so comparing times instead of calendar days
  // would fail on the 14th and the 20th.
  const found = dayToRemind(parseDateTime('2026-05-20T00:00:00'), parseDateTime(`${today}T23:00:00`));
  expect(found && mediumDate(found)).toBe(day);
});
