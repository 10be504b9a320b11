import { token } from 'sarvo_core';

/** A store that sign-out may empty. */
export interface ClearableStorage {
  clearStorage(): Promise<void>;
  showAllResults?(): Promise<void>;
}

/** Knows the stores that sign-out must empty. */
export class StorageProviderCleaner {
  readonly #stores: ClearableStorage[] = [];

  add(store: ClearableStorage): void {
    this.#stores.push(store);
  }

  /** Empties them all at once. One that fails makes it fail, after the others are done. */
  async cleanAll(): Promise<void> {
    const stores = [...this.#stores];
    const done = await Promise.allSettled([
      ...stores.map((store) => store.showAllResults?.()),
      ...stores.map((store) => store.clearStorage()),
    ]);
    const failed = done.find((result) => result.status === 'rejected');
    if (failed !== undefined) throw failed.reason;
  }
}

export const StorageProviderCleanerToken = token<StorageProviderCleaner>('StorageProviderCleaner');
/** For the older document stores. */
export const StorageProviderCleanerOriginalToken = token<StorageProviderCleaner>(
  'StorageProviderCleanerOriginal',
);
