/*
 * Checks the texts for a message's age against a stopped clock, in several languages and at
 * various ages.
 */
import { Messages } from 'sarvo_l10n';
import { instantAt } from 'sarvo_shared_core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { passedTime, passedTimeHeading } from './passedTime.ts';

// Months count from 0, so this is 15 June, 20:00 local time. That late, 300 minutes ago is 15:00
// of the same day, while 1440 minutes ago is the day before and gives a date.
beforeAll(() => {
  vi.useFakeTimers({ now: new Date(2026, 5, 15, 20) });
});
afterAll(() => {
  vi.useRealTimers();
});

const [minute, day] = [60_000, 86_400_000];
const ago = (milliseconds: number) => instantAt(Date.now() - milliseconds);

// Half a minute truncates to 0 and is raised to 1. The Vietnamese and Hindi phrases do not begin
// with a lowercase letter, so they stand without a number.
test.each([
  ['en_VN', 0.5, '1 minute ago'],
  ['en_VN', 5, '5 minutes ago'],
  ['en_VN', 90, '1 hour ago'],
  ['vi_VN', 300, 'Vài giờ trước'],
  ['hi_IN', 300, 'कुछ घंटो पहले'],
  ['vi_VN', 1440, '14/06/2026'],
] as const)('in %s, %f minutes are "%s"', async (locale, minutes, text) => {
  await Messages.setLocale(locale);
  expect(passedTime(ago(minutes * minute), L10nTiroHome)).toBe(text);
});

test.each([
  [0, 'Today'],
  [3, 'Last 7 days'],
  [10, '2 weeks ago'],
  [45, '2 months ago'],
  [100, '2+ months ago'],
  [500, 'Last year'],
  [1200, '3 years ago'],
])('messages of %i days ago stand under "%s"', async (days, heading) => {
  await Messages.setLocale('en_VN');
  expect(passedTimeHeading(ago(days * day), L10nTiroHome)).toBe(heading);
});
