/*
 * Groups a flat set of texts by package and checks them on the way; one wrong text fails the whole
 * body. A body without `texts` gives an empty map.
 */
import { type JsonValue, NumberToken } from 'sarvo_http';

/** Sorts `{"texts": {"sarvo_shared.error": "..."}}` by the package that each key begins with. Throws on anything else. */
export function textsByPackage(body: JsonValue | Uint8Array): Map<string, Record<string, string>> {
  const packages = new Map<string, Record<string, string>>();
  for (const [key, text] of Object.entries(asObject(asObject(body).texts ?? {}))) {
    if (typeof text !== 'string') throw new TypeError(`${key} is no text`);
    // 'sarvo_shared.error' gives 'sarvo_shared', and a key without a dot is its own package. Each
    // text keeps its full key.
    const [name = ''] = key.split('.', 1);
    const texts = packages.get(name) ?? {};
    texts[key] = text;
    packages.set(name, texts);
  }
  return packages;
}

function asObject(value: JsonValue | Uint8Array) {
  const isOther = Array.isArray(value) || value instanceof Uint8Array || value instanceof NumberToken;
  if (typeof value !== 'object' || value === null || isOther) throw new TypeError('Not an object');
  return value;
}
