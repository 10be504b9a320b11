/*
 * Checks each text of a reply before returning them as one flat record with their keys whole; a
 * missing or null `texts` gives an empty record.
 */
import { type JsonValue, NumberToken } from 'sarvo_http';

/** Reads `{"texts": {"sarvo_shared.error": "..."}}`. Throws on anything else. */
export function textsOf(body: JsonValue | Uint8Array): Record<string, string> {
  const texts = Object.entries(asObject(asObject(body).texts ?? {}));
  for (const [key, text] of texts) if (typeof text !== 'string') throw new TypeError(`${key} is no text`);
  return Object.fromEntries(texts) as Record<string, string>;
}

function asObject(value: JsonValue | Uint8Array) {
  // typeof is 'object' for arrays, bytes and number tokens too, so they have to be excluded one by
  // one.
  const isOther = Array.isArray(value) || value instanceof Uint8Array || value instanceof NumberToken;
  if (typeof value !== 'object' || value === null || isOther) throw new TypeError('Not an object');
  return value;
}
