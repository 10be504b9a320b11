import type { KubStorageProvider, StorageReader, StoredValue } from 'kub_storage';
import {
  BehaviorSubject,
  combineLatest,
  defer,
  distinctUntilChanged,
  map,
  type Observable,
  repeat,
} from 'rxjs';
import { isEqual } from 'sarvo_bloc';
import type { Logger } from 'sarvo_shared_core';

/**
 * Keeps the session on the device. What the device doesn't take, with a full disk, counts all the same until
 * the app ends: customers can sign in, unlock and sign out, and the identity service takes no older token.
 */
export class SessionStore {
  readonly #storage: KubStorageProvider;
  readonly #logger: Logger;
  /** None stands for a value that could not be deleted. */
  readonly #unsaved = new BehaviorSubject<ReadonlyMap<string, StoredValue | undefined>>(new Map());

  constructor(storage: KubStorageProvider, logger: Logger) {
    this.#storage = storage;
    this.#logger = logger;
  }

  async get<T>(key: string, read: StorageReader<T>): Promise<T | undefined> {
    const unsaved = this.#unsaved.value;
    return unsaved.has(key)
      ? readOf(unsaved, key, read)
      : ((await this.#storage.get(key, read)) ?? undefined);
  }

  insert(key: string, value: StoredValue): Promise<void> {
    return this.#write(key, value, () => this.#storage.insert(key, value));
  }

  delete(key: string): Promise<void> {
    return this.#write(key, undefined, () => this.#storage.delete(key));
  }

  /** Sees what another browser tab has just stored. */
  async refresh(key: string): Promise<void> {
    try {
      await this.#storage.refresh(key);
    } catch (error) {
      this.#logger.w('The stored session could not be read again', error);
    }
  }

  /** The value now and at every change. */
  watch<T>(key: string, read: StorageReader<T>): Observable<T | undefined> {
    // The store ends its stream when the key is deleted; the next customer belongs to this one.
    const stored = defer(() => this.#storage.getStream(key, read)).pipe(repeat());
    return combineLatest([stored, this.#unsaved]).pipe(
      map(([value, unsaved]) => (unsaved.has(key) ? readOf(unsaved, key, read) : (value ?? undefined))),
      distinctUntilChanged<T | undefined>(isEqual),
    );
  }

  async #write(key: string, value: StoredValue | undefined, store: () => Promise<void>): Promise<void> {
    try {
      await store();
      if (!this.#unsaved.value.has(key)) return;
      this.#unsaved.next(new Map([...this.#unsaved.value].filter(([other]) => other !== key)));
    } catch (error) {
      this.#logger.e(`The session's ${key} could not be stored`, error);
      this.#unsaved.next(new Map([...this.#unsaved.value, [key, value]]));
    }
  }
}

function readOf<T>(
  unsaved: ReadonlyMap<string, StoredValue | undefined>,
  key: string,
  read: StorageReader<T>,
): T | undefined {
  const value = unsaved.get(key);
  return value === undefined ? undefined : read(value);
}
