import { getInstallReferrerAsync } from 'expo-application';
import { deviceData, type InstallReferrer } from 'kub_platform';
import { Platform } from 'react-native';

/** What the Play Store knows of the way to this installation; other stores tell nothing. */
export async function readInstallReferrer(): Promise<Partial<InstallReferrer> | undefined> {
  if (Platform.OS !== 'android') return undefined;
  return deviceData ? deviceData.getInstallReferrer() : { referrerUrl: await getInstallReferrerAsync() };
}
