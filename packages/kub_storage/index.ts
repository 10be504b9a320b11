export { StorageBox } from './box/StorageBox.ts';
export {
  registerFactoryStorageWithCleanup,
  registerLazySingletonStorageWithCleanupOriginal,
} from './cleaner/registerStorageWithCleanup.ts';
export {
  StorageProviderCleaner,
  StorageProviderCleanerOriginalToken,
  StorageProviderCleanerToken,
} from './cleaner/StorageProviderCleaner.ts';
export { DeviceIdFallback } from './documents/DeviceIdSource.ts';
export { DocumentFileProvider } from './documents/DocumentFileProvider.ts';
export { DocumentStorageProvider, documentStorageNoCleanup } from './documents/DocumentStorageProvider.ts';
export { DocumentStoreMigration, DocumentStoreMigrationToken } from './documents/DocumentStoreMigration.ts';
export {
  ReactiveStorage,
  ReactiveStorageInstance,
  ReactiveStorageToken,
} from './documents/ReactiveStorage.ts';
export { SecureDocumentStorageProvider } from './documents/SecureDocumentStorageProvider.ts';
export { keepIfPossible } from './keepIfPossible.ts';
export { BoxStorageProvider } from './providers/BoxStorageProvider.ts';
export { KubStorageProvider, StorageInstance } from './providers/KubStorageProvider.ts';
export {
  ReactiveInMemoryStorageProvider,
  ReactiveInMemoryStorageProviderToken,
} from './providers/ReactiveInMemoryStorageProvider.ts';
export {
  asBoolean,
  asListOf,
  asMap,
  asModel,
  asNumber,
  asText,
  optional,
  type Storable,
  type StorageReader,
  type StoredMap,
  type StoredValue,
} from './providers/StoredValue.ts';
export { StorageService } from './StorageService.ts';
export { IKubSecureStorage } from './secure/IKubSecureStorage.ts';
export { KubSecureStorage } from './secure/KubSecureStorage.ts';
export { SecureStorageKeyMigration } from './secure/SecureStorageKeyMigration.ts';
