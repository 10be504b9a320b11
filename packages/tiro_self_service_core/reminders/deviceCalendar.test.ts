/*
 * Runs the real `deviceCalendar` against a faked native module and reads back the events it tried
 * to save. The platform is a shared object that is looked up at each call, so a test can switch it
 * by changing `OS`. That change stays for later tests, which is why the iPhone test comes after
 * those for Android.
 */
import { Temporal } from 'temporal-polyfill';
import { beforeEach, expect, test, vi } from 'vitest';
import { deviceCalendar } from './deviceCalendar.ts';

/**
 * Hoisted, because `vi.mock` factories run before the ordinary constants of this module exist.
 */
const phone = vi.hoisted(() => ({ OS: 'android' }));
const saveEventAsync = vi.hoisted(() => vi.fn(async (_event: Record<string, unknown>) => '1'));
vi.mock('react-native', async (load) => ({ ...(await load<object>()), Platform: phone }));
vi.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    // There is no `getDefaultCalendarAsync` here, so the primary calendar must be picked from the
    // list, though it is not the first.
    getCalendarsAsync: async () => [{ id: 'holidays' }, { id: 'own', isPrimary: true }],
    saveEventAsync,
  }),
}));

beforeEach(() => {
  // Only `Date` is faked, so today is 15 January 2027 while real timers keep running.
  vi.useFakeTimers({ now: new Date(2027, 0, 15), toFake: ['Date'] });
  saveEventAsync.mockClear();
  return () => vi.useRealTimers();
});

const add = async (day: string, isMonthly: boolean) => {
  const event = { title: 'Vay tiền mặt', day: Temporal.PlainDate.from(day), isMonthly };
  expect(await deviceCalendar?.addEvent(event)).toBe('added');
  // Gives back what was saved since the last `mockClear`, one entry for each event.
  return saveEventAsync.mock.calls.map(([saved]) => saved);
};

// Months are counted from the first day, not from the previous event, so March has its 31st again
// after 28 February. 5 January is already over on the 15th, so that row starts in February and
// reaches into the next January.
test.each([
  ['2027-01-31', '01-31 02-28 03-31 04-30 05-31 06-30 07-31 08-31 09-30 10-31 11-30 12-31'],
  ['2027-01-05', '02-05 03-05 04-05 05-05 06-05 07-05 08-05 09-05 10-05 11-05 12-05 01-05'],
])('Android reminds of what is due each month from %s on, on twelve days of a year', async (day, days) => {
  const events = await add(day, true);
  expect(events.map(({ startDate }) => String(startDate).slice(5, 10)).join(' ')).toBe(days);
});

test('an event lasts until the next midnight on Android, where days are those of UTC', async () => {
  expect(await add('2027-02-28', false)).toEqual([
    {
      calendarId: 'own',
      title: 'Vay tiền mặt',
      startDate: '2027-02-28T00:00:00.000Z',
      endDate: '2027-03-01T00:00:00.000Z',
      timeZone: 'UTC',
      allDay: true,
      availability: 'free',
      alarms: [{ relativeOffset: -900 }],
    },
  ]);
});

test('iPhones keep one event that comes again each month', async () => {
  phone.OS = 'ios';
  const [event, ...others] = await add('2027-01-30', true);
  expect(others).toEqual([]);
  expect(event).toMatchObject({
    startDate: new Date(2027, 0, 30).toISOString(),
    recurrenceRule: { frequency: 'monthly', daysOfTheMonth: [28, 29, 30], setPositions: [-1] },
  });
});
