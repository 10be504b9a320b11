import { getInstallReferrerAsync } from 'expo-application';
import { Platform } from 'react-native';

/** What the Play Store knows of the way to this installation; other stores tell nothing. */
export async function readInstallReferrer(): Promise<string | undefined> {
  return Platform.OS === 'android' ? getInstallReferrerAsync() : undefined;
}
