/** What a store can keep and give back as it was. */
export type StoredValue = string | number | boolean | null | readonly StoredValue[] | StoredMap;
export type StoredMap = { readonly [key: string]: StoredValue | undefined };

/** A model that is kept as a map. */
interface StorageItem {
  toMap(): StoredMap;
}

export type Storable = StoredValue | StorageItem;

export function toStored(value: Storable): StoredValue {
  const isItem = typeof value === 'object' && value !== null && 'toMap' in value;
  return isItem && typeof value.toMap === 'function' ? value.toMap() : (value as StoredValue);
}

/** Turns what was stored into what the caller wants, and throws where it is something else. */
export type StorageReader<T> = (stored: StoredValue | undefined) => T;

export const asText: StorageReader<string> = (stored) => {
  if (typeof stored !== 'string') throw mismatch('text', stored);
  return stored;
};

export const asNumber: StorageReader<number> = (stored) => {
  if (typeof stored !== 'number') throw mismatch('number', stored);
  return stored;
};

export const asBoolean: StorageReader<boolean> = (stored) => {
  if (typeof stored !== 'boolean') throw mismatch('boolean', stored);
  return stored;
};

export const asMap: StorageReader<StoredMap> = (stored) => {
  if (typeof stored !== 'object' || stored === null || Array.isArray(stored)) throw mismatch('map', stored);
  return { ...(stored as StoredMap) };
};

export function asListOf<T>(item: StorageReader<T>): StorageReader<readonly T[]> {
  return (stored) => {
    if (!Array.isArray(stored)) throw mismatch('list', stored);
    return stored.map((value: StoredValue) => item(value));
  };
}

/** `storage.get('appState', asModel(AppState.fromMap))` */
export function asModel<T>(fromMap: (map: StoredMap) => T): StorageReader<T> {
  return (stored) => fromMap(asMap(stored));
}

/** For a model's fields that may be absent: `optional(asText)(map.name)`. */
export function optional<T>(read: StorageReader<T>): StorageReader<T | null> {
  return (stored) => (stored === undefined || stored === null ? null : read(stored));
}

// The value itself may be a secret.
function mismatch(wanted: string, stored: StoredValue | undefined): TypeError {
  return new TypeError(`Stored ${Array.isArray(stored) ? 'list' : typeof stored} read as ${wanted}`);
}
