import { asNumber, asText, type KubStorageProvider } from 'kub_storage';

/** Counts the cards or selfies that the back-end has judged in one journey. They outlast the screen. */
export class CaptureAttempts {
  readonly #storage: KubStorageProvider;
  readonly #flowKey: string;
  readonly #countKey: string;

  constructor(storage: KubStorageProvider, capture: 'Ocr' | 'Selfie') {
    this.#storage = storage;
    this.#flowKey = `flowId${capture}`;
    this.#countKey = `attemptTimes${capture}`;
  }

  async countOf(flow: string): Promise<number> {
    if ((await this.#storage.get(this.#flowKey, asText)) !== flow) return 0;
    return (await this.#storage.get(this.#countKey, asNumber)) ?? 0;
  }

  async setCountOf(flow: string, count: number): Promise<void> {
    await this.#storage.insertAll({ [this.#flowKey]: flow, [this.#countKey]: count });
  }
}
