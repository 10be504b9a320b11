import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import { now } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';
import { type CalendarEvent, type IDeviceCalendar, monthDays } from './IDeviceCalendar.ts';

interface Calendar {
  readonly id: string;
  readonly isPrimary?: boolean;
}

/** The part of `expo-calendar` that is used here. */
interface ExpoCalendar {
  getCalendarPermissionsAsync(): Promise<{ readonly granted: boolean }>;
  requestCalendarPermissionsAsync(): Promise<{ readonly granted: boolean }>;
  getDefaultCalendarAsync?(): Promise<Calendar>;
  getCalendarsAsync(type: 'event'): Promise<readonly Calendar[]>;
  saveEventAsync(event: object, options: object): Promise<string | null>;
}

const calendar = requireOptionalNativeModule<ExpoCalendar>('ExpoCalendar');
const minutesBefore = 15 * 60;

export const deviceCalendar: IDeviceCalendar | undefined = calendar
  ? {
      async allowAccess(onAsking) {
        if ((await calendar.getCalendarPermissionsAsync()).granted) {
          return { isGranted: true, wasAsked: false };
        }
        onAsking();
        const { granted } = await calendar.requestCalendarPermissionsAsync();
        return { isGranted: granted, wasAsked: true };
      },

      async addEvent(event) {
        const own =
          (await calendar.getDefaultCalendarAsync?.()) ??
          (await calendar.getCalendarsAsync('event')).find(({ isPrimary }) => isPrimary);
        if (own === undefined) return undefined;
        for (const it of Platform.OS === 'android' ? forAndroid(event) : [forIphone(event)]) {
          const native = { ...commonOf(event), calendarId: own.id, ...it };
          if ((await calendar.saveEventAsync(native, {})) === null) return undefined;
        }
        return 'added';
      },
    }
  : undefined;

const commonOf = ({ title }: CalendarEvent) => ({
  title,
  allDay: true,
  availability: 'free',
  alarms: [{ relativeOffset: -minutesBefore }],
});

function forIphone({ day, isMonthly }: CalendarEvent) {
  const start = new Date(day.year, day.month - 1, day.day).toISOString();
  return {
    startDate: start,
    endDate: start,
    ...(isMonthly && {
      recurrenceRule: { frequency: 'monthly', daysOfTheMonth: monthDays(day), setPositions: [-1] },
    }),
  };
}

/**
 * Its half of the library has no rule for the last day of a month, and gives what recurs a length that Android refuses
 * later. So each of the next twelve days has an event of its own.
 */
function forAndroid({ day, isMonthly }: CalendarEvent) {
  const today = now().toPlainDate();
  const days = isMonthly
    ? Array.from({ length: 24 }, (_, months) => day.add({ months }))
        .filter((it) => Temporal.PlainDate.compare(it, today) >= 0)
        .slice(0, 12)
    : [day];
  // Android keeps days in UTC, whatever zone the phone is in.
  const midnight = (date: Temporal.PlainDate) => `${date}T00:00:00.000Z`;
  return days.map((it) => ({
    startDate: midnight(it),
    endDate: midnight(it.add({ days: 1 })),
    timeZone: 'UTC',
  }));
}
