import type { PackageInfo } from './IPlatformService.ts';
import type { KubOs } from './KubOs.ts';

/** What the device or browser tells of itself. */
export interface IPlatformFacts {
  readonly os: KubOs;
  getPackageInfo(): Promise<PackageInfo>;
  /** Ends the user agent; empty where there is nothing to tell. */
  getDeviceText(): Promise<string>;
  /** None where the platform has no such identifier. */
  getDeviceId(): Promise<string | null>;
}
