/*
 * Carries the shared half of a key-value store: it converts values, times the operations, reads
 * through the caller's `StorageReader` and tells watchers. A subclass supplies the map of current
 * values and the ways to write, clear and close. A single change goes to the subclass first and to
 * the watchers after it, so a failed write is never announced.
 */
import { map, type Observable } from 'rxjs';
import type { Logger } from 'sarvo_shared_core';
import type { BoxChanges } from '../box/Box.ts';
import { loggedKey } from '../loggedKey.ts';
import type { KubStorageProvider } from './KubStorageProvider.ts';
import { RxBehaviorStorage } from './RxBehaviorStorage.ts';
import { StorageBenchmark } from './StorageBenchmark.ts';
import {
  asMap,
  type Storable,
  type StorageReader,
  type StoredMap,
  type StoredValue,
  toStored,
} from './StoredValue.ts';

/** What all key-value stores do alike. Where the values lie is theirs. */
export abstract class ReactiveStorageProviderBase implements KubStorageProvider {
  protected readonly watchers = new RxBehaviorStorage();
  protected readonly benchmark: StorageBenchmark;
  readonly #logger: Logger;

  constructor(name: string, logger: Logger) {
    this.benchmark = new StorageBenchmark(name);
    this.#logger = logger;
  }

  /**
   * Asked anew at each read, so a subclass may swap the map, as the box store does when it closes.
   */
  protected abstract readonly values: ReadonlyMap<string, StoredValue>;
  /**
   * An undefined value in `changes` means that the key is to be deleted.
   */
  protected abstract write(changes: BoxChanges): Promise<void>;
  protected abstract clear(): Promise<void>;
  abstract close(): Promise<void>;

  async get<T>(key: string, read: StorageReader<T>): Promise<T | null> {
    return this.benchmark.measure('get', async () => this.#read(key, this.#stored(key), read));
  }

  getMap(key: string): Promise<StoredMap | null> {
    return this.get(key, asMap);
  }

  async insert(key: string, value: Storable): Promise<void> {
    // Converted once, so that the store and the watchers get the same plain value and not the
    // model.
    const stored = toStored(value);
    await this.benchmark.measure('insert', () => this.write(new Map([[key, stored]])));
    this.watchers.publish(key, stored);
  }

  /**
   * Watchers are not told here: one who heard null before `insertAll({ a: 'x' })` hears nothing
   * until the next single change of `a`.
   */
  async insertAll(entries: Readonly<Record<string, Storable>>): Promise<void> {
    const changes = new Map(Object.entries(entries).map(([key, value]) => [key, toStored(value)]));
    await this.benchmark.measure('insertAll', () => this.write(changes));
  }

  async delete(key: string): Promise<void> {
    await this.benchmark.measure('delete', () => this.write(new Map([[key, undefined]])));
    this.watchers.end(key);
  }

  /**
   * Enough for a store that nobody else writes to.
   */
  async refresh(_key: string): Promise<void> {}

  /**
   * A key kept with the value null counts as absent here, though `getKeys` still lists it.
   */
  exists(key: string): boolean {
    return this.#stored(key) !== null;
  }

  async getKeys(): Promise<readonly string[]> {
    return [...this.values.keys()];
  }

  async clearStorage(): Promise<void> {
    await this.benchmark.measure('clearStorage', () => this.clear());
    this.watchers.endAll();
  }

  /**
   * Watchers of a key share the stored value, but each reads it in its own way. A value that does
   * not fit comes as null and the stream goes on.
   */
  getStream<T>(key: string, read: StorageReader<T>): Observable<T | null> {
    return this.watchers
      .watch(key, () => this.#stored(key))
      .pipe(map((stored) => this.#read(key, stored, read)));
  }

  async showAllResults(): Promise<void> {
    this.benchmark.showAllResults();
  }

  #stored(key: string): StoredValue {
    return this.values.get(key) ?? null;
  }

  #read<T>(key: string, stored: StoredValue, read: StorageReader<T>): T | null {
    if (stored === null) return null;
    try {
      return read(stored);
    } catch (error) {
      // Not the error itself: its text may quote the value, and this log leaves the device.
      const kind = error instanceof Error ? error.name : typeof error;
      this.#logger.e(`Record with key ${loggedKey(key)} (${typeof stored}) can\`t get: ${kind}`);
      return null;
    }
  }
}
