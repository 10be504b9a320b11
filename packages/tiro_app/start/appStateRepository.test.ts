/*
 * Checks the repository that `appStateRepository` builds from a service locator, with storage in
 * memory behind it.
 */
import { KubStorageProvider, ReactiveInMemoryStorageProvider, StorageInstance } from 'kub_storage';
import { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { appStateRepository } from './appStateRepository.ts';

test('the app knows its first start and counts unlocks', async () => {
  const [di, logger] = [new ServiceLocator(), recordingLogger()];
  const storage = new ReactiveInMemoryStorageProvider(logger);
  di.registerSingleton(Logger, logger);
  // Registered under the same instance name that the factory asks for. Both registrations come
  // before the factory is called, as it fetches them right away.
  di.registerSingleton(KubStorageProvider, storage, StorageInstance.persistant);
  const appState = appStateRepository(di);
  expect((await appState.isFirstStart())._unsafeUnwrap()).toBe(true);
  await appState.completeAppStart();
  expect((await appState.isFirstStart())._unsafeUnwrap()).toBe(false);
  await appState.setUnlockCounter();
  await appState.setUnlockCounter();
  // Nothing was stored at first, so two calls lead from 0 to 2.
  expect(await appState.getUnlockCounter()).toBe(2);
});
