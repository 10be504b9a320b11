/*
 * Keeps a store's values in a plain map, with reading, watching and timing left to the base class.
 * Nothing is written to the device.
 */
import { token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';
import type { BoxChanges } from '../box/Box.ts';
import { ReactiveStorageProviderBase } from './ReactiveStorageProviderBase.ts';
import type { Storable, StoredValue } from './StoredValue.ts';

/** A store that lasts as long as the app runs. */
export class ReactiveInMemoryStorageProvider extends ReactiveStorageProviderBase {
  protected readonly values = new Map<string, StoredValue>();

  constructor(logger: Logger) {
    super('reactive_in_memory_storage', logger);
  }

  protected async write(changes: BoxChanges): Promise<void> {
    for (const [key, value] of changes) {
      if (value === undefined) this.values.delete(key);
      else this.values.set(key, value);
    }
  }

  /**
   * The base class writes many values in one go without telling watchers. Going through `insert`
   * tells them of each value, in the order of the entries.
   */
  override async insertAll(entries: Readonly<Record<string, Storable>>): Promise<void> {
    for (const [key, value] of Object.entries(entries)) await this.insert(key, value);
  }

  protected async clear(): Promise<void> {
    this.values.clear();
  }

  /**
   * Nothing is held open, so the values stay readable after this; `clearStorage` is what removes
   * them.
   */
  async close(): Promise<void> {}
}

/** Gives a new, empty store at every request; sign-out empties them all. */
export const ReactiveInMemoryStorageProviderToken = token<ReactiveInMemoryStorageProvider>(
  'ReactiveInMemoryStorageProvider',
);
