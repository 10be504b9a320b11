import { asNumber, asText, KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';

/** Counts the cards or selfies that the back-end has judged in one journey. They outlast the screen. */
export class CaptureAttempts {
  readonly #storage: KubStorageProvider;
  readonly #flowKey: string;
  readonly #countKey: string;
  readonly #logger: Pick<Logger, 'e'>;

  constructor(storage: KubStorageProvider, capture: 'Ocr' | 'Selfie', logger: Pick<Logger, 'e'>) {
    this.#storage = storage;
    this.#flowKey = `flowId${capture}`;
    this.#countKey = `attemptTimes${capture}`;
    this.#logger = logger;
  }

  async countOf(flow: string): Promise<number> {
    if ((await this.#storage.get(this.#flowKey, asText)) !== flow) return 0;
    return (await this.#storage.get(this.#countKey, asNumber)) ?? 0;
  }

  /** A device that can't store it keeps nobody from going on. */
  async setCountOf(flow: string, count: number): Promise<void> {
    try {
      await this.#storage.insertAll({ [this.#flowKey]: flow, [this.#countKey]: count });
    } catch (error) {
      this.#logger.e('An attempt could not be counted', error);
    }
  }
}

export const cardAttempts = (di: ServiceLocator) =>
  new CaptureAttempts(di.get(KubStorageProvider), 'Ocr', di.get(Logger));

export const selfieAttempts = (di: ServiceLocator) =>
  new CaptureAttempts(di.get(KubStorageProvider), 'Selfie', di.get(Logger));
