/*
 * Moves records from two older document stores into their present counterparts, the secure pair
 * first. `run` asks the secure storage whether the move is still due, copies both pairs and then
 * has it marked as finished. The older records are only read through `getItems`, and keys that the
 * target already has are skipped, so a run can be repeated.
 */
import { token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';
import { loggedKey } from '../loggedKey.ts';
import type { KubStorageProvider } from '../providers/KubStorageProvider.ts';
import type { IKubSecureStorage } from '../secure/IKubSecureStorage.ts';
import type { DocumentStorageProvider } from './DocumentStorageProvider.ts';

interface MigrationStores {
  readonly documents: DocumentStorageProvider;
  readonly secure: KubStorageProvider;
  readonly documentsNoCleanup: DocumentStorageProvider;
  readonly persistant: KubStorageProvider;
}

/** Copies what an earlier release kept into today's stores, once. */
export class DocumentStoreMigration {
  readonly #logger: Logger;
  readonly #secureStorage: IKubSecureStorage;
  readonly #stores: MigrationStores;

  constructor(logger: Logger, secureStorage: IKubSecureStorage, stores: MigrationStores) {
    this.#logger = logger;
    this.#secureStorage = secureStorage;
    this.#stores = stores;
  }

  /** Fails only when it cannot tell whether it ran before. */
  async run(): Promise<void> {
    const isNeeded = await this.#secureStorage.isMigrationNeeded();
    this.#logger.i(`migration: run ${isNeeded}`);
    if (!isNeeded) {
      this.#logger.i('migration: not needed');
      return;
    }
    this.#logger.i('migration: start');
    try {
      const { documents, secure, documentsNoCleanup, persistant } = this.#stores;
      await this.#migrate('migrateSecure', documents, secure);
      await this.#migrate('migratePersistant', documentsNoCleanup, persistant);
      // Reached only when both steps succeed. A failure in either skips it, is logged as a
      // warning, and leaves the move due at the next run.
      await this.#secureStorage.migrationFinished();
    } catch (error) {
      this.#logger.w('migration: failed', error);
    }
  }

  async #migrate(step: string, from: DocumentStorageProvider, to: KubStorageProvider): Promise<void> {
    // Nothing calls `init` before this, so the source must be open already or open itself in
    // `getItems`, as SecureDocumentStorageProvider does.
    const items = [...(await from.getItems())];
    if (items.length === 0) {
      this.#logger.i(`migration: [${step}] secure storage was empty, nothing to migrate`);
      return;
    }
    // An earlier run may have stopped halfway; what the app wrote since is newer.
    await to.insertAll(Object.fromEntries(items.filter(([key]) => !to.exists(key))));
    // Lists each key the target now holds, including those it had before this step.
    this.#logger.i(`migration: [${step}] migrated ${(await to.getKeys()).map(loggedKey)}`);
  }
}
export const DocumentStoreMigrationToken = token<DocumentStoreMigration>('DocumentStoreMigration');
