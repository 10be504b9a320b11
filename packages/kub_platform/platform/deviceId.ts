import { DeviceIdFallback } from 'kub_storage';
import { platformFacts } from './platformFacts';

/** Stays the same for this app on this device. Where it cannot be read, a fixed text stands in. */
export async function deviceId(): Promise<string> {
  try {
    return (await platformFacts.getDeviceId()) ?? DeviceIdFallback.unknown;
  } catch {
    return DeviceIdFallback.error;
  }
}
