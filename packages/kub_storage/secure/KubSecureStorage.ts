/*
 * Gives the app its box cipher and remembers, through an entry in the platform's safe place,
 * whether the migration is done. The cipher is opened once per instance, and `asyncInit` waits for
 * it before it hands the instance out.
 */
import { platformStorage } from '../platform/platformStorage';
import type { BoxCipher, IKubSecureStorage } from './IKubSecureStorage.ts';
import { migrationEntry } from './SecureEntries.ts';

export class KubSecureStorage implements IKubSecureStorage {
  #cipher: Promise<BoxCipher> | undefined;

  /** Fails with a `StorageError` where the key of the boxes cannot be read or made. */
  static async asyncInit(): Promise<KubSecureStorage> {
    const storage = new KubSecureStorage();
    await storage.cipher();
    return storage;
  }

  cipher(): Promise<BoxCipher> {
    this.#cipher ??= platformStorage.openCipher();
    return this.#cipher;
  }

  async isMigrationNeeded(): Promise<boolean> {
    // Only the entry's presence counts; its text 'done' is never read here.
    return !(await platformStorage.secureEntries.has(migrationEntry, 'afterFirstUnlock'));
  }

  async migrationFinished(): Promise<void> {
    await platformStorage.secureEntries.write(migrationEntry, 'done', 'afterFirstUnlock');
  }
}
