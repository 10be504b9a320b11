import { setBadgeCountAsync } from 'expo-notifications';

/** On the app's icon. Phones that have none, or may not show it, do nothing. */
export async function showBadge(count: number): Promise<void> {
  await setBadgeCountAsync(count).catch(() => false);
}
