/*
 * Locks the screen to portrait or lets it turn. Both go through `lock`, which asks the device
 * first and takes the second choice where the first isn't supported.
 */
import { lockAsync, OrientationLock, supportsOrientationLockAsync } from 'expo-screen-orientation';

/** Some phones refuse every choice that includes upside down. */
async function lock(wanted: OrientationLock, otherwise: OrientationLock): Promise<void> {
  await lockAsync((await supportsOrientationLockAsync(wanted)) ? wanted : otherwise);
}

export const OrientationService = {
  lockPortrait: (): Promise<void> => lock(OrientationLock.PORTRAIT, OrientationLock.PORTRAIT_UP),
  unlock: (): Promise<void> => lock(OrientationLock.ALL, OrientationLock.DEFAULT),
};
