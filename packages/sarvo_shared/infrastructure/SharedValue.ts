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

type Change<T> = (before: T) => T | Promise<T>;

/** A stored value that nobody may lose a change of: all browser tabs see it, and change it in turn. */
export class SharedValue<T extends Storable> {
  readonly #key: string;
  readonly #services: Services<T>;
  readonly #inTurn: ReturnType<typeof inTurnAcrossTabs>;
  /** For which the device had no room. */
  #unwritten: readonly Change<T>[] = [];

  constructor(key: string, services: Services<T>) {
    this.#key = key;
    this.#services = services;
    this.#inTurn = inTurnAcrossTabs(key);
  }

  async get(): Promise<T> {
    const { storage, logger, read, initial } = this.#services;
    const missed = (error: unknown) => logger.e(`${this.#key}: other tabs' changes are unknown`, error);
    await storage.refresh(this.#key).catch(missed);
    let value = (await storage.get(this.#key, read)) ?? initial;
    for (const change of this.#unwritten) value = await change(value);
    return value;
  }

  /**
   * The other tabs wait as long as the change takes. One that gives the same value back changes nothing. What can't be
   * written is done anew on what other tabs have stored by then: so it has to come to the same each time.
   */
  change(change: Change<T>): Promise<void> {
    return this.#inTurn(async () => {
      const before = await this.get();
      const value = await change(before);
      if (value === before && this.#unwritten.length === 0) return;
      try {
        await this.#services.storage.insert(this.#key, value);
        this.#unwritten = [];
      } catch (error) {
        this.#services.logger.e(`${this.#key} is remembered only until the app closes`, error);
        if (value !== before) this.#unwritten = [...this.#unwritten, change];
      }
    });
  }
}
