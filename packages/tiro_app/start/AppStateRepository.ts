/*
 * Keeps a few facts about the app in key-value storage, among them whether it has been started
 * before and how often it was unlocked. Nothing is held in memory: each call reads or writes the
 * store, and a missing value gets a default.
 */
import { asBoolean, asNumber, type KubStorageProvider } from 'kub_storage';
import { err, ok, type Result } from 'neverthrow';
import { Failure, type IAppStateRepository, type Logger } from 'sarvo_shared_core';

const keys = {
  /** False once the first start is complete. */
  appState: 'appState',
  unlockCounter: 'unlockCounter',
  installReferrer: 'androidInstallReferrer',
} as const;

export class AppStateRepository implements IAppStateRepository {
  readonly #storage: KubStorageProvider;
  readonly #logger: Logger;

  constructor(storage: KubStorageProvider, logger: Logger) {
    this.#storage = storage;
    this.#logger = logger;
  }

  async isFirstStart(): Promise<Result<boolean, Failure<'unexpected'>>> {
    try {
      // Only a missing value counts as a first start; a stored false stays false. The `await` has
      // to be inside the `try`, or a failed read would reject instead of becoming an `err`.
      return ok((await this.#storage.get(keys.appState, asBoolean)) ?? true);
    } catch (error) {
      this.#logger.wtf('Unexpected error in app state repository', error);
      return err(Failure('unexpected'));
    }
  }

  completeAppStart(): Promise<void> {
    return this.#storage.insert(keys.appState, false);
  }

  async getUnlockCounter(): Promise<number> {
    return (await this.#storage.get(keys.unlockCounter, asNumber)) ?? 0;
  }

  async setUnlockCounter(): Promise<void> {
    // Counts on from 0 when nothing is stored: the first call writes 1, the second 2.
    await this.#storage.insert(keys.unlockCounter, (await this.getUnlockCounter()) + 1);
  }

  async getAndroidInstallReferrer(): Promise<Readonly<Record<string, unknown>>> {
    return (await this.#storage.getMap(keys.installReferrer)) ?? {};
  }

  setAndroidInstallReferrer(referrer: Readonly<Record<string, string | number>>): Promise<void> {
    return this.#storage.insert(keys.installReferrer, referrer);
  }
}
