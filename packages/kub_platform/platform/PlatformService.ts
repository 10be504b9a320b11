/*
 * Answers what the app and device are by asking `platformFacts`, and joins two of its answers into
 * the user agent. The identifier comes through `deviceId`, so null or a failure becomes a fixed
 * text.
 */
import { deviceId } from './deviceId.ts';
import type { IPlatformService, PackageInfo } from './IPlatformService.ts';
import { platformFacts } from './platformFacts';

export class PlatformService implements IPlatformService {
  getPackageInfo(): Promise<PackageInfo> {
    return platformFacts.getPackageInfo();
  }

  async getUserAgent(): Promise<string> {
    const [{ appName, version }, device] = await Promise.all([
      platformFacts.getPackageInfo(),
      platformFacts.getDeviceText(),
    ]);
    return `UA:${appName}/${version}:${device}`;
  }

  getDeviceId(): Promise<string> {
    return deviceId();
  }
}
