import { asModel, type KubStorageProvider } from 'kub_storage';
import { after } from 'sarvo_bloc';
import type { Logger } from 'sarvo_shared_core';
import type { OtpResponse } from '../domain/OtpResponse.ts';
import { endOf, isStoredResponse, readResponse, writeResponse } from './storedResponse.ts';

/**
 * Only spares the customer a wait: where it fails, codes work all the same. Each record is named after its recipient,
 * for all to read, and goes as soon as its times are over.
 */
export class OtpLockStorage {
  readonly #storage: KubStorageProvider;
  readonly #logger: Logger;
  readonly #clock: () => number;

  constructor(storage: KubStorageProvider, logger: Logger, clock: () => number = Date.now) {
    this.#clock = clock;
    this.#storage = storage;
    this.#logger = logger;
  }

  async get(recipient: string): Promise<OtpResponse | undefined> {
    return (await this.#orLog(() => this.#storage.get(recipient, asModel(readResponse)))) ?? undefined;
  }

  async set(recipient: string, response: OtpResponse): Promise<void> {
    await this.#orLog(() => this.#storage.insert(recipient, writeResponse(response)));
    after(Math.max(0, endOf(response) - this.#clock()), () => void this.forgetPast());
  }

  delete(recipient: string): Promise<void> {
    return this.#orLog(() => this.#storage.delete(recipient));
  }

  /** Also what the app was closed on. */
  forgetPast(): Promise<void> {
    return this.#orLog(async () => {
      for (const key of await this.#storage.getKeys()) {
        const end = await this.#storage.get(key, (it) =>
          isStoredResponse(it) ? endOf(readResponse(it)) : null,
        );
        if (end !== null && end <= this.#clock()) await this.#storage.delete(key);
      }
    });
  }

  async #orLog<T>(action: () => Promise<T>): Promise<T | undefined> {
    try {
      return await action();
    } catch (error) {
      this.#logger.e('The wait for a one-time code could not be stored or read', error);
      return undefined;
    }
  }
}
