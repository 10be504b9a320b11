/*
 * Checks that a cleaner empties each store that the locator handed out, and still reports a
 * failure. The stores are in-memory ones from a registered factory, whose callback adds each new
 * one to the cleaner.
 */
import { ServiceLocator } from 'sarvo_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, it } from 'vitest';
import {
  ReactiveInMemoryStorageProvider,
  ReactiveInMemoryStorageProviderToken,
} from '../providers/ReactiveInMemoryStorageProvider.ts';
import { registerFactoryStorageWithCleanup } from './registerStorageWithCleanup.ts';
import { StorageProviderCleaner, StorageProviderCleanerToken } from './StorageProviderCleaner.ts';

it('empties every store that was handed out, also when one of them fails', async () => {
  const [locator, cleaner] = [new ServiceLocator(), new StorageProviderCleaner()];
  locator.registerSingleton(StorageProviderCleanerToken, cleaner);
  registerFactoryStorageWithCleanup(
    locator,
    ReactiveInMemoryStorageProviderToken,
    () => new ReactiveInMemoryStorageProvider(recordingLogger()),
  );
  // Added before the real stores, so clearing that stopped at the first failure would leave them
  // full.
  cleaner.add({ clearStorage: () => Promise.reject(new Error('disk')) });
  const stores = [1, 2, 3].map(() => locator.get(ReactiveInMemoryStorageProviderToken));
  for (const [index, store] of stores.entries()) await store.insert('a', index);
  expect(await stores[0]?.getMap('b')).toBeNull();
  await expect(cleaner.cleanAll()).rejects.toThrow('disk');
  // The rejection above must come after the clearing, or these would still hold 'a'.
  expect(stores.map((store) => store.exists('a'))).toEqual([false, false, false]);
});
