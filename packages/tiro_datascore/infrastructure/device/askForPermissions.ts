const requests: Readonly<Record<string, () => Promise<unknown>>> = {
  'android.permission.READ_CALENDAR': async () =>
    (await import('expo-calendar')).requestCalendarPermissions(),
  'android.permission.ACCESS_COARSE_LOCATION': async () =>
    (await import('expo-location')).requestForegroundPermissionsAsync(),
  'android.permission.READ_MEDIA_AUDIO': async () =>
    (await import('expo-media-library')).requestPermissionsAsync(false, ['audio']),
};

/**
 * One after the other, as the system shows its questions. Others than these are not asked for, and one that this
 * phone doesn't know keeps none of the next from being asked.
 */
export async function askForPermissions(names: readonly string[]): Promise<void> {
  for (const name of new Set(names)) await requests[name]?.().catch(() => {});
}
