export { KubStorageProvider, StorageInstance } from './KubStorageProvider.ts';
export { StorageError, type StorageErrorReason } from './StorageError.ts';
export {
  asBoolean,
  asListOf,
  asMap,
  asModel,
  asNumber,
  asText,
  optional,
  type Storable,
  type StorageItem,
  type StorageReader,
  type StoredMap,
  type StoredValue,
} from './StoredValue.ts';
export { type BoxCipher, IKubSecureStorage } from './secure/IKubSecureStorage.ts';
