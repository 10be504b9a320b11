/*
 * Checks writing and reading dates by pattern, and the market and language forms built on them.
 * The date formats are never set here, so the expected texts rest on the defaults in
 * `marketDates.ts`.
 */
import { Messages } from 'sarvo_l10n';
import { Temporal } from 'temporal-polyfill';
import { afterEach, expect, test } from 'vitest';
import { formatDate, parseDate } from './formatDate.ts';
import {
  intervalTo,
  longDate,
  midnight,
  monthName,
  monthOfYear,
  monthOfYearInText,
  shortTime,
} from './marketDates.ts';

// The locale is shared by all tests, so it is put back; the returned promise makes the runner wait
// for that.
afterEach(() => Messages.setLocale('vi_VN'));

const evening = Temporal.PlainDateTime.from('2024-03-01T20:05:09');

test('dates are written by pattern', () => {
  expect(longDate(evening)).toBe('01/03/2024 20:05');
  expect(formatDate(evening, 'yyyy-MM-dd HH:mm:ss')).toBe('2024-03-01 20:05:09');
  expect(intervalTo(evening, evening.toPlainDate().add({ days: 30 }))).toBe('01/03/2024 - 31/03/2024');
  expect(String(midnight(evening))).toBe('2024-03-01T23:59:59');
});

test.each([
  ['vi_VN', 'Tháng 3', '20:05'],
  ['en_IN', 'March', '8:05 PM'],
  ['id_ID', 'Maret', '20.05'],
  ['hi_IN', 'मार्च', '8:05 PM'],
])('%s has its own month names and clock', async (locale, month, time) => {
  await Messages.setLocale(locale);
  expect(monthName(evening)).toBe(month);
  expect(shortTime(evening, false)).toBe(time);
});

// Vietnamese tells the two apart by the first letter's case, English not at all.
test.each([
  ['vi_VN', 'Tháng 3/2024', 'tháng 3/2024'],
  ['en_VN', 'March 2024', 'March 2024'],
])('%s writes a month of a year as its readers do', async (locale, alone, inText) => {
  await Messages.setLocale(locale);
  expect([monthOfYear(evening), monthOfYearInText(evening)]).toEqual([alone, inText]);
});

// The last three give nothing for different reasons: 31 February fits the pattern but is no day,
// dots are not slashes, and a year needs four digits.
test.each([
  ['31/01/2024', 'dd/MM/yyyy', '2024-01-31T00:00:00'],
  ['2024-01-31 08:05:00', 'yyyy-MM-dd HH:mm:ss', '2024-01-31T08:05:00'],
  ['31/02/2024', 'dd/MM/yyyy', 'undefined'],
  ['31.01.2024', 'dd/MM/yyyy', 'undefined'],
  ['31/01/24', 'dd/MM/yyyy', 'undefined'],
])('%s read as %s is %s', (text, pattern, read) => {
  expect(String(parseDate(text, pattern))).toBe(read);
});
