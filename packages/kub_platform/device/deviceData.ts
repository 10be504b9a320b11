import { requireOptionalNativeModule } from 'expo';
import type { IDeviceData } from './IDeviceData.ts';

/** None on iOS, and in a build without the module. */
export const deviceData = requireOptionalNativeModule<IDeviceData>('KubDeviceData');
