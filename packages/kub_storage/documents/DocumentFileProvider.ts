/*
 * Keeps plain values in one record log and answers reads from the records it holds. `init` has to
 * come before other calls, because they go through `#opened`, which throws while there is no log;
 * `clearStorage` opens the file itself. Failures of `insert` and `delete` are logged here and
 * thrown again as exceptions that carry the key.
 */
import type { Logger } from 'sarvo_shared_core';
import { loggedKey } from '../loggedKey.ts';
import type { LogFile } from '../platform/LogFile.ts';
import { platformStorage } from '../platform/platformStorage';
import { RecordLog } from '../platform/RecordLog.ts';
import { type Storable, type StoredMap, type StoredValue, toStored } from '../providers/StoredValue.ts';
import type { DocumentStorageProvider } from './DocumentStorageProvider.ts';
import {
  StorageRecordNotDeletedException,
  StorageRecordNotFoundException,
  StorageRecordNotSavedException,
} from './StorageException.ts';

/** One file of records, as they are. */
export class DocumentFileProvider implements DocumentStorageProvider {
  readonly #logger: Logger;
  readonly #file: LogFile;
  #log: RecordLog<StoredValue> | undefined;

  constructor(logger: Logger, fileName: string, file: LogFile = platformStorage.file(fileName)) {
    this.#logger = logger;
    this.#file = file;
  }

  async init(): Promise<void> {
    // Each call puts a newly opened log in place of the earlier one.
    this.#log = await RecordLog.open(this.#file);
  }

  async get(key: string): Promise<StoredValue> {
    return this.#opened.records.get(key) ?? null;
  }

  async getItems(): Promise<ReadonlyMap<string, StoredValue>> {
    return new Map(this.#opened.records);
  }

  async getAllKeys(): Promise<readonly string[]> {
    return [...this.#opened.records.keys()];
  }

  /** The fields of a map are added to those that are there. */
  async insert(key: string, value: Storable): Promise<void> {
    try {
      // Inside the try, so a value that can't be converted and a store that isn't open are also
      // reported as not saved.
      const [earlier, next] = [this.#opened.records.get(key), toStored(value)];
      // The merge is one level deep: {a: 1, b: 2} and then {b: 3} give {a: 1, b: 3}. Lists and
      // single values replace what was there.
      const merged = isMap(earlier) && isMap(next) ? { ...earlier, ...next } : next;
      await this.#opened.write(new Map([[key, merged]]));
    } catch (error) {
      this.#logger.e(`Record with key ${loggedKey(key)} not saved`, error);
      throw new StorageRecordNotSavedException(key, error);
    }
  }

  async delete(key: string): Promise<void> {
    try {
      if (!this.#opened.records.has(key)) {
        this.#logger.e(`Record with key ${loggedKey(key)} not found`);
        // Caught just below, so the caller gets a StorageRecordNotDeletedException with this one
        // as its cause.
        throw new StorageRecordNotFoundException(key);
      }
      await this.#opened.write(new Map([[key, undefined]]));
    } catch (error) {
      this.#logger.e(`Record with key ${loggedKey(key)} not deleted`, error);
      throw new StorageRecordNotDeletedException(key, error);
    }
  }

  async clearStorage(): Promise<void> {
    await this.init();
    // Counted before the clearing, for the message that follows it.
    const { size } = this.#opened.records;
    await this.#opened.clear();
    this.#logger.i(`Document storage cleared #${size}`);
  }

  get #opened(): RecordLog<StoredValue> {
    if (this.#log === undefined) throw new Error('The document store is not open');
    return this.#log;
  }
}

/**
 * To `typeof`, null and arrays are objects too, so both are ruled out by hand.
 */
function isMap(value: StoredValue | undefined): value is StoredMap {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
