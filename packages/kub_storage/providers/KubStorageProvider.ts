import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { Storable, StorageReader, StoredMap } from './StoredValue.ts';

/**
 * A key-value store. The locator has three: the one without a name lasts as long as the session,
 * `StorageInstance` names the others.
 */
export interface KubStorageProvider {
  /** None where the key is absent or holds something else than `read` wants. */
  get<T>(key: string, read: StorageReader<T>): Promise<T | null>;
  getMap(key: string): Promise<StoredMap | null>;
  insert(key: string, value: Storable): Promise<void>;
  insertAll(entries: Readonly<Record<string, Storable>>): Promise<void>;
  delete(key: string): Promise<void>;
  /** To be awaited before a read that must not miss what another browser tab has just written. */
  refresh(key: string): Promise<void>;
  exists(key: string): boolean;
  getKeys(): Promise<readonly string[]>;
  clearStorage(): Promise<void>;
  close(): Promise<void>;
  /** The key's value now and at every change. It ends with none when the key is deleted or the store emptied. */
  getStream<T>(key: string, read: StorageReader<T>): Observable<T | null>;
  /** Prints how long the operations took, when they are timed. */
  showAllResults(): Promise<void>;
}
export const KubStorageProvider = token<KubStorageProvider>('KubStorageProvider');

export const StorageInstance = {
  /** Holds the session; emptied at sign-out. */
  secure: 'secure',
  /** Survives a sign-out. */
  persistant: 'persistant',
} as const;
