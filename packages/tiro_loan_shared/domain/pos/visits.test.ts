/*
 * Checks which times a customer is offered for a visit, and how the papers to bring are joined
 * into a sentence.
 */
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { joinDocuments } from './joinDocuments.ts';
import { visitTimes } from './visitTimes.ts';

// At 14:10 the first time is 15:00, and (21.5 - 15) * 2 + 1 gives 14 half hours. At 21:05 the next
// full hour is 22, which gives 0.
test.each([
  ['at dawn', '05:10', 0, '08:00', 28],
  ['in the afternoon', '14:10', 0, '15:00', 14],
  ['late', '20:59', 0, '21:00', 2],
  ['too late', '21:05', 0, undefined, 0],
  ['for tomorrow', '21:05', 1, '08:00', 28],
])('a visit booked %s', (_, time, daysAhead, first, count) => {
  // The last day of the year, so that "tomorrow" also crosses into a new month and year.
  const now = Temporal.PlainDateTime.from(`2026-12-31T${time}`);
  const date = now.toPlainDate().add({ days: daysAhead });
  const times = visitTimes(date, now);
  // Where no time is expected, `first` is undefined and so is the first item of an empty list.
  expect(times[0]?.toString()).toBe(first && `${date}T${first}:00`);
  expect(times).toHaveLength(count);
});

test.each([
  [[], 'your ID card'],
  [['a bill'], 'your ID card and a bill'],
  [['a bill', 'a payslip'], 'your ID card, a bill and a payslip'],
  [['a bill', 'a payslip', 'a contract'], 'your ID card, a bill, a payslip and a contract'],
])('what to bring: %j', (documents, sentence) => {
  expect(`your ID card${joinDocuments(documents, 'and')}`).toBe(sentence);
});
