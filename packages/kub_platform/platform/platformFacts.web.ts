import appConfig from '../../../app.json';
import type { IPlatformFacts } from './IPlatformFacts.ts';
import { randomUuid } from './randomUuid';

const android: { readonly package: string; readonly versionCode?: number } = appConfig.expo.android;

const deviceIdKey = 'device_id';

export const platformFacts: IPlatformFacts = {
  os: 'web',
  getPackageInfo: async () => ({
    appName: appConfig.expo.name,
    packageName: android.package,
    version: appConfig.expo.version,
    // As phones have it: 1 where the settings name none.
    buildNumber: String(android.versionCode ?? 1),
  }),
  getDeviceText: async () => '',
  getDeviceId: async () => localStorage.getItem(deviceIdKey) ?? createDeviceId(),
};

/**
 * Browsers have no identifier, so each is given one. With one for them all, the identity service would take them
 * for a single device: one known to every customer, that can hold no more accounts.
 */
function createDeviceId(): string {
  const created = randomUuid();
  localStorage.setItem(deviceIdKey, created);
  return created;
}
