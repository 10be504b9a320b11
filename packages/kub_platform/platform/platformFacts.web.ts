import appConfig from '../../../app.json';
import type { IPlatformFacts } from './IPlatformFacts.ts';

export const platformFacts: IPlatformFacts = {
  os: 'web',
  getPackageInfo: async () => ({
    appName: appConfig.expo.name,
    packageName: appConfig.expo.android.package,
    version: appConfig.expo.version,
    buildNumber: '',
  }),
  getDeviceText: async () => '',
  getDeviceId: async () => null,
};
