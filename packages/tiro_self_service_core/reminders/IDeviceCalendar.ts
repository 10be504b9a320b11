import type { Temporal } from 'temporal-polyfill';

export interface CalendarEvent {
  readonly title: string;
  /** The event lasts all day, and the phone reminds of it at nine in the morning of the day before. */
  readonly day: Temporal.PlainDate;
  readonly isMonthly: boolean;
}

/** Each month, the event recurs on the last of these days that the month has: on the 31st, or on the 30th of April. */
export const monthDays = ({ day }: Temporal.PlainDate): readonly number[] =>
  day <= 28 ? [day] : [28, 29, 30, 31].filter((it) => it <= day);

/** The calendar app of the phone. */
export interface IDeviceCalendar {
  /** Asks the customer where that has not been answered yet; `onAsking` is told first. */
  allowAccess(onAsking: () => void): Promise<{ readonly isGranted: boolean; readonly wasAsked: boolean }>;
  /** Writes into the customer's own calendar, or saves a file for it. Nothing where there is none. */
  addEvent(event: CalendarEvent): Promise<'added' | 'saved' | undefined>;
}
