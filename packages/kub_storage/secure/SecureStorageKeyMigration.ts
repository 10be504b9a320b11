import type { Logger } from 'sarvo_shared_core';
import { platformStorage } from '../platform/platformStorage';
import { boxKeyEntry, olderBoxKeyEntry, type SecureEntries } from './SecureEntries.ts';

/** Moves the box key of an earlier release to where the app can read it while the phone is locked. */
export class SecureStorageKeyMigration {
  readonly #logger: Logger;
  readonly #entries: SecureEntries;

  constructor(logger: Logger, entries: SecureEntries = platformStorage.secureEntries) {
    this.#logger = logger;
    this.#entries = entries;
  }

  /** Never fails. What it could not move, opening the boxes looks for again. */
  async run(): Promise<void> {
    try {
      const isNeeded = !(await this.#entries.has(boxKeyEntry, 'afterFirstUnlock'));
      this.#logger.i(`key migration: run ${isNeeded}`);
      if (isNeeded) await this.#migrate();
      else this.#logger.i('key migration: not needed');
    } catch (error) {
      this.#logger.i('key migration: not possible to run', error);
    }
  }

  async #migrate(): Promise<void> {
    this.#logger.i('key migration: start');
    try {
      const key = await this.#entries.read(olderBoxKeyEntry, 'whileUnlocked');
      if (key === null) this.#logger.i('key migration: failed, oldKeyValue was null');
      else await this.#entries.write(boxKeyEntry, key, 'afterFirstUnlock');
    } catch (error) {
      this.#logger.w('key migration: failed', error);
    }
  }
}
