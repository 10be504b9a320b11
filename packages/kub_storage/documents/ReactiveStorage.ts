/*
 * Puts typed reading and opening on demand in front of a document store. `get` and `insert` both
 * wait for `#initialize` before they touch the documents, so callers needn't call `init`. The
 * reader passed to `get` turns the stored value into the caller's type.
 */
import { token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';
import { loggedKey } from '../loggedKey.ts';
import type { Storable, StorageReader } from '../providers/StoredValue.ts';
import type { DocumentStorageProvider } from './DocumentStorageProvider.ts';

/** An older document store that opens itself at its first use. */
export class ReactiveStorage {
  readonly #logger: Logger;
  readonly #documents: DocumentStorageProvider;
  #opening: Promise<void> | undefined;

  constructor(logger: Logger, documents: DocumentStorageProvider) {
    this.#logger = logger;
    this.#documents = documents;
  }

  async get<T>(key: string, read: StorageReader<T>): Promise<T | null> {
    await this.#initialize();
    const stored = await this.#documents.get(key);
    // The reader never sees null: a missing record and a stored null both give null.
    return stored === null ? null : read(stored);
  }

  async insert(key: string, value: Storable): Promise<void> {
    this.#logger.d(`Inserting item ${loggedKey(key)} to the storage`);
    await this.#initialize();
    await this.#documents.insert(key, value);
  }

  #initialize(): Promise<void> {
    this.#logger.d('Initializing storage');
    // The promise is kept at once, not when it settles, so calls that overlap share one opening.
    this.#opening ??= this.#documents.init();
    return this.#opening;
  }
}

export const ReactiveStorageToken = token<ReactiveStorage>('ReactiveStorage');

export const ReactiveStorageInstance = {
  noCleanup: '_reactiveStorage_no_cleanup',
  secure: 'SecureReactiveStorage',
} as const;
