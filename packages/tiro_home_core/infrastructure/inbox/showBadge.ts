import { setBadgeCountAsync } from 'expo-notifications';
import { Platform } from 'react-native';

/** On the app's icon. Phones that have none, or may not show it, do nothing. */
export async function showBadge(count: number): Promise<void> {
  // There, the library takes all of the app's notifications away for 0, and leaves the icon as it is.
  if (count === 0 && Platform.OS === 'android') return;
  await setBadgeCountAsync(count).catch(() => false);
}
