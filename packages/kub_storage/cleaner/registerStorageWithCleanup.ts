import type { ServiceLocator, Token } from 'sarvo_core';
import {
  type ClearableStorage,
  StorageProviderCleanerOriginalToken,
  StorageProviderCleanerToken,
} from './StorageProviderCleaner.ts';

/** Every request makes a new store, and sign-out empties each of them. */
export function registerFactoryStorageWithCleanup<T extends ClearableStorage>(
  serviceLocator: ServiceLocator,
  key: Token<T>,
  factory: () => T,
): void {
  serviceLocator.registerFactoryCallback(key, factory, (store) =>
    serviceLocator.get(StorageProviderCleanerToken).add(store),
  );
}

/** One older store, made when first asked for, which sign-out empties. */
export function registerLazySingletonStorageWithCleanupOriginal<T extends ClearableStorage>(
  serviceLocator: ServiceLocator,
  key: Token<T>,
  factory: () => T,
): void {
  serviceLocator.registerLazySingletonCallback(key, factory, (store) =>
    serviceLocator.get(StorageProviderCleanerOriginalToken).add(store),
  );
}
