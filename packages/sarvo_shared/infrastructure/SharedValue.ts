import { inTurnAcrossTabs } from 'kub_platform';
import type { KubStorageProvider, Storable, StorageReader } from 'kub_storage';
import type { Logger } from 'sarvo_shared_core';

interface Services<T> {
  readonly storage: Pick<KubStorageProvider, 'refresh' | 'get' | 'insert'>;
  readonly logger: Pick<Logger, 'e'>;
  readonly read: StorageReader<T>;
  /** As long as nothing is stored. */
  readonly initial: T;
}

/** A stored value that nobody may lose a change of: all browser tabs see it, and change it in turn. */
export class SharedValue<T extends Storable> {
  readonly #key: string;
  readonly #services: Services<T>;
  readonly #inTurn: ReturnType<typeof inTurnAcrossTabs>;
  /** Where the device keeps nothing any more. */
  #unwritten: { readonly value: T } | undefined;

  constructor(key: string, services: Services<T>) {
    this.#key = key;
    this.#services = services;
    this.#inTurn = inTurnAcrossTabs(key);
  }

  async get(): Promise<T> {
    if (this.#unwritten) return this.#unwritten.value;
    const { storage, logger, read, initial } = this.#services;
    const missed = (error: unknown) => logger.e(`${this.#key}: other tabs' changes are unknown`, error);
    await storage.refresh(this.#key).catch(missed);
    return (await storage.get(this.#key, read)) ?? initial;
  }

  /** The other tabs wait as long as the change takes. One that gives the same value back changes nothing. */
  change(change: (before: T) => T | Promise<T>): Promise<void> {
    return this.#inTurn(async () => {
      const before = await this.get();
      const value = await change(before);
      if (value === before) return;
      try {
        await this.#services.storage.insert(this.#key, value);
        this.#unwritten = undefined;
      } catch (error) {
        this.#services.logger.e(`${this.#key} is remembered only until the app closes`, error);
        this.#unwritten = { value };
      }
    });
  }
}
