/*
 * Checks the calendar arithmetic and the typing of dates. The first tests pass plain dates through
 * the functions of calendar.ts and compare them as ISO text. The later ones hand the formatter an
 * old and a new text, as a field would, and compare the text and the caret that come back.
 */
import { edit, type TextEdit } from 'sarvo_ui';
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { addMonths, isValidDate, isValidMonth, monthsBetween, nearestDate, weeksOf } from './calendar.ts';
import { DateTextInputFormatter } from './DateTextInputFormatter.ts';

const day = (text: string) => Temporal.PlainDate.from(text);
/**
 * Both bounds lie in the middle of a month, so that checks by day and checks by month give
 * different answers near them.
 */
const bounds = { firstDate: day('2020-03-15'), lastDate: day('2022-03-15') };

// February 2021 begins on a Monday and its end plus seven days is 7 March, so a sixth row from 8
// March is dropped. August begins on a Sunday, so six days of July come first, and the limit of
// six rows ends it on 5 September.
test.each([
  ['2021-02-10', 5, '2021-02-01', '2021-03-07'],
  ['2021-03-01', 6, '2021-03-01', '2021-04-11'],
  ['2021-08-31', 6, '2021-07-26', '2021-09-05'],
])('the month of %s has %i weeks, %s to %s', (month, count, first, last) => {
  const weeks = weeksOf(day(month));
  const days = weeks.flat();
  expect([weeks.length, String(days[0]), String(days.at(-1))]).toEqual([count, first, last]);
});

// 1 November 2026 is a Sunday, and (7 - 1 + 1) % 7 puts no days before it. 1 August is a Saturday
// and gets six.
test.each([
  ['2026-11-20', '2026-11-01'],
  ['2026-08-01', '2026-07-26'],
  ['2026-12-31', '2026-11-29'],
])('where weeks begin on Sunday, the month of %s begins with %s', (month, first) => {
  expect(String(weeksOf(day(month), 1)[0]?.[0])).toBe(first);
});

test('bounds count whole days, and whole months for pages', () => {
  expect(
    ['2020-03-14', '2020-03-15', '2022-03-15', '2022-03-16'].map((text) => isValidDate(day(text), bounds)),
  ).toEqual([false, true, true, false]);
  expect(
    ['2020-02-29', '2020-03-01', '2022-03-31', '2022-04-01'].map((text) => isValidMonth(day(text), bounds)),
  ).toEqual([false, true, true, false]);
  expect(monthsBetween(bounds.firstDate, bounds.lastDate)).toBe(24);
  // The date goes to the first of its month before months are added, so the 31st never meets a
  // shorter month.
  expect(String(addMonths(day('2020-12-31'), 2))).toBe('2021-02-01');
  expect(String(nearestDate(day('2030-01-01'), bounds))).toBe('2022-03-15');
});

test('separators come with the digits', () => {
  const formatter = new DateTextInputFormatter('dd/MM/yyyy');
  const shown: string[] = [];
  let value = edit('');
  // Each result is the old value of the next step, so a separator written by the formatter is
  // already there when the next digit comes.
  for (const digit of '12032024') {
    value = formatter.formatEditUpdate(value, edit(value.text + digit));
    expect(value.selection.end).toBe(value.text.length);
    shown.push(value.text);
  }
  expect(shown).toEqual(['1', '12/', '12/0', '12/03/', '12/03/2', '12/03/20', '12/03/202', '12/03/2024']);
});

// The bar in the third column is the caret. Deleting the digit behind a separator takes the
// separator too, and a short day is padded once its separator is typed. Rows without a fourth
// column use the default pattern.
test.each([
  ['12/0', '12/', '12|'],
  ['12/03/1', '12/03/', '12/03|'],
  ['12', '123', '12/3|'],
  ['12/', '12/0', '12/0|'],
  ['', '12/03/2024', '12/03/2024|'],
  ['', '5.3.2024', '05/03/2024|'],
  ['5', '5/', '05/|'],
  ['', '08/2027', '08/27|', 'MM/yy'],
  ['', '8/2027', '08/27|', 'MM/yy'],
  ['08/20', '08/202', '08/2|', 'MM/yy'],
  ['08/2', '08/27', '08/27|', 'MM/yy'],
])('the date %s edited to %s shows %s', (oldText, newText, shown, pattern = 'dd/MM/yyyy') => {
  const { text, selection }: TextEdit = new DateTextInputFormatter(pattern).formatEditUpdate(
    edit(oldText),
    edit(newText),
  );
  expect(`${text.slice(0, selection.end)}|${text.slice(selection.end)}`).toBe(shown);
});

// A 5 put into the full date gives nine digits. The old value itself must come back, the same
// object, so that neither the last digit nor the caret moves.
test('a digit too many in a date takes none of the others', () => {
  const formatter = new DateTextInputFormatter('dd/MM/yyyy');
  const full = edit('12/03/2024', 1);
  expect(formatter.formatEditUpdate(full, edit('152/03/2024', 2))).toBe(full);
});
