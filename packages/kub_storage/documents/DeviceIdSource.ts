/** What stands in for the device's identifier where it cannot be read. */
export const DeviceIdFallback = {
  unknown: 'unknown_platform_device_id',
  error: 'error_device_id',
} as const;

/** The older stores are locked with the device's identifier. */
export interface DeviceIdSource {
  getDeviceId(): Promise<string>;
}

export function isDeviceIdFallback(deviceId: string): boolean {
  return deviceId === DeviceIdFallback.unknown || deviceId === DeviceIdFallback.error;
}
