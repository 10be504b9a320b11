/*
 * Compares single lines of the finished file text: the day, the escaped title, the reminder and
 * the monthly rule for a day that some months lack.
 */
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { calendarFile } from './calendarFile.ts';

test('a calendar reads the day, the title and the reminder of the day before', () => {
  const day = Temporal.PlainDate.from('2026-03-05');
  // The title holds a comma and a line break. The comma must come out escaped and the break as a
  // space, or `END:VEVENT` would stand on its own line and end the event early.
  const lines = calendarFile({ title: 'Tủ lạnh, 320 lít\nEND:VEVENT', day, isMonthly: true }, 'one').split(
    '\r\n',
  );
  expect(lines).toEqual(
    expect.arrayContaining([
      'DTSTART;VALUE=DATE:20260305',
      'RRULE:FREQ=MONTHLY;BYMONTHDAY=5;BYSETPOS=-1',
      'SUMMARY:Tủ lạnh\\, 320 lít END:VEVENT',
      'TRIGGER:-PT15H',
    ]),
  );
  // The stamp is the time of the run, so only its form can be checked.
  expect(lines.find((line) => line.startsWith('DTSTAMP'))).toMatch(/^DTSTAMP:\d{8}T\d{6}Z$/);
});

test('what is due on the 30th is remembered in February too', () => {
  const day = Temporal.PlainDate.from('2027-01-30');
  expect(calendarFile({ title: 'Vay tiền mặt', day, isMonthly: true }, 'one')).toContain(
    'RRULE:FREQ=MONTHLY;BYMONTHDAY=28,29,30;BYSETPOS=-1',
  );
});
