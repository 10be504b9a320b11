import { token } from 'sarvo_core';

export interface PackageInfo {
  readonly appName: string;
  /** The application id of the stores. */
  readonly packageName: string;
  readonly version: string;
  readonly buildNumber: string;
}

export interface IPlatformService {
  getPackageInfo(): Promise<PackageInfo>;
  getUserAgent(): Promise<string>;
  /** Never fails: where the platform has none, one of the fixed texts stands in. */
  getDeviceId(): Promise<string>;
}
export const IPlatformService = token<IPlatformService>('IPlatformService');
