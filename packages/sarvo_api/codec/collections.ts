/*
 * Builds codecs for lists and string-keyed objects out of the codec of a single entry. Reading
 * hands each entry to `readMember`, so an error deep inside gathers the index or key on its way
 * up; writing calls the entry's codec directly.
 */
import { isJsonObject } from 'sarvo_http/json';
import type { Codec } from './Codec.ts';
import { mismatch } from './DecodingError.ts';
import { readMember } from './readMember.ts';

export function listOf<T>(item: Codec<T>): Codec<readonly T[]> {
  return {
    kind: 'other',
    item,
    fromJson(json) {
      if (!Array.isArray(json)) throw mismatch('a list', json);
      // Unlike in `mapOf`, a null element reaches the item codec: `listOf(text)` rejects `['a',
      // null]` at index 1.
      return json.map((element, index) => readMember(item, element, index));
    },
    toJson: (values) => values.map((value) => item.toJson(value)),
    example: () => [item.example()],
  };
}

/** An object with any keys. A key without a value stays, as `undefined`. */
export function mapOf<T>(item: Codec<T>): Codec<Readonly<Record<string, T | undefined>>> {
  return {
    kind: 'other',
    fromJson(json) {
      if (!isJsonObject(json)) throw mismatch('an object', json);
      const members = Object.entries(json).map(([key, member]) => [
        key,
        member === null ? undefined : readMember(item, member, key),
      ]);
      return Object.fromEntries(members);
    },
    // Undoes the reading of null: `{ a: null }` is read as `{ a: undefined }` and written as `{ a:
    // null }` again.
    toJson: (values) =>
      Object.fromEntries(
        Object.entries(values).map(([key, value]) => [key, value === undefined ? null : item.toJson(value)]),
      ),
    example: () => ({ key: item.example() }),
  };
}
