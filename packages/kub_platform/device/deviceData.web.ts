/*
 * Gives the browser no device data, so services that use it by default behave as on a phone
 * without the module.
 */
import type { IDeviceData } from './IDeviceData.ts';

export const deviceData: IDeviceData | null = null;
