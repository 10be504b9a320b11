import type { IDeviceCalendar } from '../../domain/IDeviceCalendar.ts';

/** Pages have none. */
export const deviceCalendar: IDeviceCalendar | undefined = undefined;
