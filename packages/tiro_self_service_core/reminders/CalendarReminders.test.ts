/*
 * Tests what adding a payment reminder returns, writes and tracks, using a fake calendar in place
 * of the phone's. The helper open builds reminders around that fake and hands back the lists it
 * fills, so a test can compare results, events and labels.
 */
import { type Logger, parseDateTime } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { CalendarReminders } from './CalendarReminders.ts';
import type { CalendarEvent, IDeviceCalendar } from './IDeviceCalendar.ts';

const reminder = {
  title: 'Vay tiền mặt',
  date: parseDateTime('2026-03-15T18:30:00'),
  isMonthly: true,
  isAllowed: true,
};

/** A phone whose customer answers the question for the calendar so; none for one that has been answered. */
function open(answer: boolean | undefined, calendar: Partial<IDeviceCalendar> = {}) {
  const events: string[] = [];
  const labels: string[] = [];
  const log = vi.fn();
  const reminders = new CalendarReminders({
    calendar: {
      // With no answer given, access is already granted and onAsking stays uncalled. Otherwise
      // onAsking runs before the answer is returned, as it would around a real question.
      async allowAccess(onAsking) {
        if (answer === undefined) return { isGranted: true, wasAsked: false };
        onAsking();
        return { isGranted: answer, wasAsked: true };
      },
      // Noted as title, day and repetition in one string, so the test sees that 18:30 is gone from
      // the date and only 2026-03-15 remains.
      async addEvent({ title, day, isMonthly }: CalendarEvent) {
        events.push(`${title} ${day} ${isMonthly}`);
        return 'added';
      },
      ...calendar,
    },
    tracking: { trackAnalyticsEvent: ({ label }) => void labels.push(label) },
    logger: { e: log } as Partial<Logger> as Logger,
  });
  return { reminders, events, labels, log };
}

test('a double tap writes the day of the payment once', async () => {
  const { reminders, events, labels } = open(true);
  // The second add starts after the first has finished; it yields undefined and leaves no further
  // event or label.
  expect([await reminders.add(reminder), await reminders.add(reminder)]).toEqual(['added', undefined]);
  expect(events).toEqual(['Vay tiền mặt 2026-03-15 true']);
  expect(labels).toEqual(['app_permission_calender', 'permission_calender_allow']);
});

test('what keeps a reminder out of the calendar is told', async () => {
  const refused = open(false);
  expect(await refused.reminders.add(reminder)).toBe('noPermission');
  expect(refused.labels.at(-1)).toBe('permission_calender_deny');

  const ended = open(undefined);
  // Access is granted here, so the refusal comes from isAllowed alone.
  expect(await ended.reminders.add({ ...reminder, isAllowed: false })).toBe('notAdded');
  const unplanned = open(undefined);
  expect(await unplanned.reminders.add({ ...reminder, date: undefined })).toBe('noDate');
  expect([...ended.events, ...unplanned.events]).toEqual([]);

  // The override replaces the fake addEvent. A rejection is logged once and turned into notAdded
  // instead of reaching the caller; an undefined result below ends in notAdded too.
  const broken = open(undefined, { addEvent: () => Promise.reject(new Error('full')) });
  expect(await broken.reminders.add(reminder)).toBe('notAdded');
  expect(broken.log).toHaveBeenCalledOnce();
  expect(await open(undefined, { addEvent: async () => undefined }).reminders.add(reminder)).toBe('notAdded');
});
