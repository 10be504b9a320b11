import { asModel, type KubStorageProvider } from 'kub_storage';
import type { Logger } from 'sarvo_shared_core';
import type { OtpResponse } from '../domain/OtpResponse.ts';
import { readResponse, writeResponse } from './storedResponse.ts';

/** Only spares the customer a wait: where it fails, codes work all the same. */
export class OtpLockStorage {
  readonly #storage: KubStorageProvider;
  readonly #logger: Logger;

  constructor(storage: KubStorageProvider, logger: Logger) {
    this.#storage = storage;
    this.#logger = logger;
  }

  async get(recipient: string): Promise<OtpResponse | undefined> {
    return (await this.#orLog(() => this.#storage.get(recipient, asModel(readResponse)))) ?? undefined;
  }

  set(recipient: string, response: OtpResponse): Promise<void> {
    return this.#orLog(() => this.#storage.insert(recipient, writeResponse(response)));
  }

  delete(recipient: string): Promise<void> {
    return this.#orLog(() => this.#storage.delete(recipient));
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
