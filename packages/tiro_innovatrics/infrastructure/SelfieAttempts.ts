import { asNumber, asText, type KubStorageProvider } from 'kub_storage';

const flowKey = 'flowId';
const countKey = 'attemptTimesSelfie';

/** Counts the selfies that the back-end has judged in one journey. They outlast the screen. */
export class SelfieAttempts {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  async countOf(flow: string): Promise<number> {
    if ((await this.#storage.get(flowKey, asText)) !== flow) return 0;
    return (await this.#storage.get(countKey, asNumber)) ?? 0;
  }

  async setCountOf(flow: string, count: number): Promise<void> {
    await this.#storage.insertAll({ [flowKey]: flow, [countKey]: count });
  }
}
