import { asBoolean, asText, type KubStorageProvider } from 'kub_storage';
import type { ICurrentUserRepository } from 'sarvo_shared_core';
import { epochMilliseconds, now, parseDateTime, toIsoText } from 'sarvo_shared_core';

const firstStartKey = 'kDsFirstInit';
const aDay = 24 * 60 * 60 * 1000;

/** What the device remembers of consents. */
export class DatascoreStorage {
  readonly #storage: KubStorageProvider;
  readonly #currentUser: Pick<ICurrentUserRepository, 'getCurrentUser'>;

  constructor(storage: KubStorageProvider, currentUser: Pick<ICurrentUserRepository, 'getCurrentUser'>) {
    this.#storage = storage;
    this.#currentUser = currentUser;
  }

  /** Until somebody has agreed on this device. */
  async isFirstStart(): Promise<boolean> {
    return (await this.#storage.get(firstStartKey, asBoolean)) ?? true;
  }

  completeLegalConsent(): Promise<void> {
    return this.#storage.insert(firstStartKey, false);
  }

  /** When the current customer's device was last looked at. */
  async getLastCheck(): Promise<string | undefined> {
    return (await this.#storage.get(await this.#lastCheckKey(), asText)) ?? undefined;
  }

  async setLastCheck(): Promise<void> {
    await this.#storage.insert(await this.#lastCheckKey(), toIsoText(now()));
  }

  /** Never for who was not looked at yet. */
  async isLastCheckOld(): Promise<boolean> {
    const last = await this.getLastCheck();
    return last !== undefined && Date.now() - epochMilliseconds(parseDateTime(last)) >= 30 * aDay;
  }

  async #lastCheckKey(): Promise<string> {
    return `lastLegalConsentCheckDateTime:${(await this.#currentUser.getCurrentUser())?.id ?? ''}`;
  }
}
