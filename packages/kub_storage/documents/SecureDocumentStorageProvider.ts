import type { Logger } from 'sarvo_shared_core';
import { type Storable, type StoredValue, toStored } from '../providers/StoredValue.ts';
import { DeviceIdFallback, type DeviceIdSource, isDeviceIdFallback } from './DeviceIdSource.ts';
import type { DocumentStorageProvider } from './DocumentStorageProvider.ts';
import { isEncrypted } from './isEncrypted.ts';
import { StorageRecordNotSavedException } from './StorageException.ts';

/** A document store whose values are encrypted one by one. */
export class SecureDocumentStorageProvider implements DocumentStorageProvider {
  readonly #logger: Logger;
  readonly #device: DeviceIdSource;
  readonly #documents: DocumentStorageProvider;

  constructor(logger: Logger, device: DeviceIdSource, documents: DocumentStorageProvider) {
    this.#logger = logger;
    this.#device = device;
    this.#documents = documents;
  }

  init(): Promise<void> {
    return this.#documents.init();
  }

  /**
   * A value that cannot be read is deleted and gives none, but not while the device's identifier
   * is unknown: then the key is a wrong one, and reading fails.
   */
  async get(key: string): Promise<StoredValue> {
    const value = await this.#documents.get(key);
    if (!isEncrypted(value)) return value;
    const deviceId = await this.#device.getDeviceId();
    const security = await createSecurity(deviceId);
    try {
      return JSON.parse(security.decrypt(value)) as StoredValue;
    } catch {
      // The parser's own words quote the value.
      if (isDeviceIdFallback(deviceId)) throw new Error(`No device identifier to read ${key} with`);
      this.#logger.wtf(
        `Unable to parse json in secure storage provider (${key}). Deleting the item and returning null.`,
      );
      await this.#documents.delete(key);
      return null;
    }
  }

  async getItems(): Promise<ReadonlyMap<string, StoredValue>> {
    await this.init();
    const items = new Map<string, StoredValue>();
    for (const key of await this.getAllKeys()) {
      const value = await this.get(key);
      if (value !== null) items.set(key, value);
    }
    return items;
  }

  getAllKeys(): Promise<readonly string[]> {
    return this.#documents.getAllKeys();
  }

  async insert(key: string, value: Storable): Promise<void> {
    const deviceId = await this.#device.getDeviceId();
    // What is locked with it could not be read again.
    if (deviceId === DeviceIdFallback.error) throw new StorageRecordNotSavedException(key);
    const security = await createSecurity(deviceId);
    await this.#documents.insert(key, security.encrypt(JSON.stringify(toStored(value))));
  }

  delete(key: string): Promise<void> {
    return this.#documents.delete(key);
  }

  clearStorage(): Promise<void> {
    return this.#documents.clearStorage();
  }
}

/** The ciphers are loaded when an older store holds something. */
async function createSecurity(deviceId: string) {
  const { StorageSecurity } = await import('./StorageSecurity.ts');
  return new StorageSecurity(deviceId);
}
