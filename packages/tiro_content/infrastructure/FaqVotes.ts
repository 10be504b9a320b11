import { asBoolean, asModel, asText, KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';

const lifetime = 7 * 24 * 60 * 60 * 1000;

const readVote = asModel((map) => ({ vote: asBoolean(map.vote), validTill: asText(map.validTill) }));

/** Whether answers helped, as the customer said in the last seven days. */
export class FaqVotes {
  readonly #storage: KubStorageProvider;

  constructor(di: ServiceLocator) {
    this.#storage = di.get(KubStorageProvider);
  }

  async get(faqId: string): Promise<boolean | undefined> {
    const stored = await this.#storage.get(faqId, readVote).catch(() => null);
    if (stored === null) return undefined;
    if (Date.parse(stored.validTill) >= Date.now()) return stored.vote;
    await this.#storage.delete(faqId);
    return undefined;
  }

  async set(faqId: string, vote: boolean): Promise<void> {
    await this.#storage.insert(faqId, { vote, validTill: new Date(Date.now() + lifetime).toISOString() });
  }
}
