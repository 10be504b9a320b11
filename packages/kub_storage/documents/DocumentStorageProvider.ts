import { token } from 'sarvo_core';
import type { Storable, StoredValue } from '../providers/StoredValue.ts';

/** A store of an earlier release. New code keeps its data in a `KubStorageProvider`. */
export interface DocumentStorageProvider {
  /** Opens the file, again if need be. */
  init(): Promise<void>;
  get(key: string): Promise<StoredValue>;
  /** All records that can be read. */
  getItems(): Promise<ReadonlyMap<string, StoredValue>>;
  getAllKeys(): Promise<readonly string[]>;
  insert(key: string, value: Storable): Promise<void>;
  delete(key: string): Promise<void>;
  clearStorage(): Promise<void>;
}
export const DocumentStorageProvider = token<DocumentStorageProvider>('DocumentStorageProvider');

/** The instance that sign-out leaves alone. */
export const documentStorageNoCleanup = '_documentStorageProvider_no_cleanup';
