import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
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
        return (await calendar.saveEventAsync(toNative(own, event), {})) === null ? undefined : 'added';
      },
    }
  : undefined;

function toNative({ id }: Calendar, { title, day, isMonthly }: CalendarEvent) {
  const fields = [day.year, day.month - 1, day.day] as const;
  // Android keeps days in UTC, whatever zone the phone is in.
  const isAndroid = Platform.OS === 'android';
  const start = (isAndroid ? new Date(Date.UTC(...fields)) : new Date(...fields)).toISOString();
  return {
    calendarId: id,
    title,
    startDate: start,
    endDate: start,
    allDay: true,
    availability: 'free',
    alarms: [{ relativeOffset: -minutesBefore }],
    ...(isAndroid && { timeZone: 'UTC' }),
    // Android's calendar knows only the frequency.
    ...(isMonthly && {
      recurrenceRule: { frequency: 'monthly', daysOfTheMonth: monthDays(day), setPositions: [-1] },
    }),
  };
}
