/*
 * Builds the app's state repository from the locator's persistent storage and logger. Both are
 * fetched once, when the factory is called, and the returned functions share them through the
 * closure.
 */
import { asBoolean, asNumber, KubStorageProvider, StorageInstance } from 'kub_storage';
import { err, ok } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { Failure, type IAppStateRepository, Logger } from 'sarvo_shared_core';

const keys = {
  /** False once the first start is complete. */
  appState: 'appState',
  unlockCounter: 'unlockCounter',
  installReferrer: 'androidInstallReferrer',
} as const;

export function appStateRepository(di: ServiceLocator): IAppStateRepository {
  const storage = di.get(KubStorageProvider, StorageInstance.persistant);
  const logger = di.get(Logger);
  // Stands outside the object so that `setUnlockCounter` can call it without `this`. The functions
  // therefore work when passed on by themselves.
  const getUnlockCounter = async () => (await storage.get(keys.unlockCounter, asNumber)) ?? 0;
  return {
    async isFirstStart() {
      try {
        // A stored false is kept by `??`; only a missing value means a first start. Awaited here
        // so that the `catch` sees a failed read.
        return ok((await storage.get(keys.appState, asBoolean)) ?? true);
      } catch (error) {
        logger.wtf('Unexpected error in app state repository', error);
        return err(Failure('unexpected'));
      }
    },
    completeAppStart: () => storage.insert(keys.appState, false),
    getUnlockCounter,
    setUnlockCounter: async () => storage.insert(keys.unlockCounter, (await getUnlockCounter()) + 1),
    getAndroidInstallReferrer: async () => (await storage.getMap(keys.installReferrer)) ?? {},
    setAndroidInstallReferrer: (referrer) => storage.insert(keys.installReferrer, referrer),
  };
}
