/*
 * Writes one event as the text of an iCalendar file, with a repeat rule only where the event is
 * monthly.
 */
import { type CalendarEvent, monthDays } from './IDeviceCalendar.ts';

/**
 * `2026-03-05` becomes `20260305`, and `2026-03-05T09:08:07.123Z` becomes `20260305T090807Z`.
 */
const compact = (isoText: string) => isoText.replaceAll(/[-:]|\.\d+/g, '');

/** The event as any calendar reads it (RFC 5545). */
export const calendarFile = ({ title, day, isMonthly }: CalendarEvent, uid: string): string => {
  // Line breaks become spaces first, since a break would start a new property; then backslashes,
  // semicolons and commas are escaped.
  const text = title.replaceAll(/\s+/g, ' ').replaceAll(/[\\;,]/g, '\\$&');
  // The empty last item gives the final line its line break too.
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Tiro//Payment reminders//VI',
    'BEGIN:VEVENT',
    `UID:${uid}`,
    `DTSTAMP:${compact(new Date().toISOString())}`,
    `DTSTART;VALUE=DATE:${compact(day.toString())}`,
    ...(isMonthly ? [`RRULE:FREQ=MONTHLY;BYMONTHDAY=${monthDays(day).join()};BYSETPOS=-1`] : []),
    `SUMMARY:${text}`,
    'TRANSP:TRANSPARENT',
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    `DESCRIPTION:${text}`,
    'TRIGGER:-PT15H',
    'END:VALARM',
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');
};
