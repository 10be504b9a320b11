/*
 * Tells what an Android or iOS device knows of itself and the app. The expo modules are imported
 * inside the methods, so they load at the first call that needs them. Whatever isn't Android is
 * taken for iOS.
 */
import { Platform } from 'react-native';
import type { IPlatformFacts } from './IPlatformFacts.ts';

const isAndroid = Platform.OS === 'android';

export const platformFacts: IPlatformFacts = {
  os: isAndroid ? 'android' : 'ios',
  async getPackageInfo() {
    const application = await import('expo-application');
    return {
      appName: application.applicationName ?? '',
      packageName: application.applicationId ?? '',
      version: application.nativeApplicationVersion ?? '',
      buildNumber: application.nativeBuildVersion ?? '',
    };
  },
  async getDeviceText() {
    const device = await import('expo-device');
    return isAndroid
      ? `${device.modelName};${device.manufacturer};Android ${device.platformApiLevel} - ${device.osVersion};`
      : `${device.modelId};${device.osInternalBuildId};iOS ${device.osName} ${device.osVersion};`;
  },
  async getDeviceId() {
    const application = await import('expo-application');
    // Either may give null, which `deviceId` replaces by a fixed text.
    return isAndroid ? application.getAndroidId() : application.getIosIdForVendorAsync();
  },
};
