/*
 * Imitates browser tabs that share one store. Writes and deletions go to the shared disk first and
 * then to the tab's own in-memory copy, while other tabs keep their old copy until they refresh
 * the key.
 */
import type { Logger } from 'sarvo_shared_core';
import { ReactiveInMemoryStorageProvider } from '../providers/ReactiveInMemoryStorageProvider.ts';
import type { Storable } from '../providers/StoredValue.ts';

/** What several browser tabs share. */
export class TestDisk {
  readonly values = new Map<string, Storable>();
  isFull = false;
}

/** One tab's view of it. Word of other tabs' changes never comes: only `refresh` sees them. */
export class TabStorage extends ReactiveInMemoryStorageProvider {
  readonly #disk: TestDisk;

  constructor(disk: TestDisk, logger: Logger) {
    super(logger);
    this.#disk = disk;
    // Calls the parent's `insert`, as the override would write back to the disk and throw on a
    // full one.
    for (const [key, value] of disk.values) void super.insert(key, value);
  }

  override async insert(key: string, value: Storable): Promise<void> {
    // Checked before both writes, so a failed insert leaves disk and tab unchanged.
    if (this.#disk.isFull) throw new Error('No space left');
    this.#disk.values.set(key, value);
    await super.insert(key, value);
  }

  override async delete(key: string): Promise<void> {
    this.#disk.values.delete(key);
    await super.delete(key);
  }

  override async clearStorage(): Promise<void> {
    this.#disk.values.clear();
    await super.clearStorage();
  }

  override async refresh(key: string): Promise<void> {
    // A key that is gone from the disk is removed from the tab's copy too.
    const value = this.#disk.values.get(key);
    await (value === undefined ? super.delete(key) : super.insert(key, value));
  }
}
