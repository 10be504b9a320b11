import { asBoolean, asModel, asText, type KubStorageProvider } from 'kub_storage';

const lifetime = 7 * 24 * 60 * 60 * 1000;

const readVote = asModel((map) => ({ vote: asBoolean(map.vote), validTill: asText(map.validTill) }));

/** Whether answers helped, as the customer said in the last seven days. */
export class FaqVotes {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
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
