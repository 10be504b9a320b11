import { randomUuid, saveFile } from 'kub_platform';
import { calendarFile } from './calendarFile.ts';
import type { IDeviceCalendar } from './IDeviceCalendar.ts';

/** Pages reach no calendar. The customer gets a file that theirs opens. */
export const deviceCalendar: IDeviceCalendar | undefined = {
  allowAccess: async () => ({ isGranted: true, wasAsked: false }),

  async addEvent(event) {
    const file = encodeURIComponent(calendarFile(event, randomUuid()));
    await saveFile({ path: `data:text/calendar;charset=utf-8,${file}`, name: `${event.title}.ics` });
    return 'saved';
  },
};
