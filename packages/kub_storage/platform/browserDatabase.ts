import { StorageError } from '../StorageError.ts';

const storeNames = ['boxes', 'secure', 'files'] as const;
type StoreName = (typeof storeNames)[number];

let opened: Promise<IDBDatabase> | undefined;

/** The browser's database of the app, opened once. All tabs share it. */
export function openBrowserDatabase(): Promise<IDBDatabase> {
  opened ??= open().catch((error: unknown) => {
    opened = undefined; // The next call tries again.
    throw error;
  });
  return opened;
}

async function open(): Promise<IDBDatabase> {
  try {
    const request = indexedDB.open('kub_storage', 1);
    request.onupgradeneeded = () => {
      for (const name of storeNames) request.result.createObjectStore(name);
    };
    const database = await Promise.race([answer(request), endOfPatience()]);
    const forget = () => {
      database.close();
      opened = undefined;
    };
    // The customer cleared the site's data, or another tab wants a newer layout.
    database.onclose = forget;
    database.onversionchange = forget;
    return database;
  } catch (error) {
    throw toStorageError(error);
  }
}

/** Browsers have been seen that never answer. */
function endOfPatience(): Promise<never> {
  return new Promise((_, reject) => {
    setTimeout(() => reject(new Error('The database does not open')), 20_000);
  });
}

/** Runs `use` in one transaction, and answers once its changes are kept. */
export async function inTransaction<T>(
  name: StoreName,
  mode: IDBTransactionMode,
  use: (store: IDBObjectStore) => Promise<T> | T,
): Promise<T> {
  const database = await openBrowserDatabase();
  try {
    const transaction = database.transaction(name, mode);
    const done = new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
    const [result] = await Promise.all([use(transaction.objectStore(name)), done]);
    return result;
  } catch (error) {
    throw toStorageError(error);
  }
}

export function answer<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function toStorageError(error: unknown): StorageError {
  if (error instanceof StorageError) return error;
  const isFull = error instanceof DOMException && error.name === 'QuotaExceededError';
  return new StorageError(isFull ? 'full' : 'refused', error);
}
