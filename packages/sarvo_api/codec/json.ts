/*
 * Two codecs that hand JSON through unconverted and check no more than its outermost shape. What
 * is read is the very value that came, not a copy.
 */
import { isJsonObject, type JsonObject, type JsonValue, NumberToken } from 'sarvo_http/json';
import type { Codec } from './Codec.ts';
import { mismatch } from './DecodingError.ts';

/** Any JSON but null, as it came. */
export const json: Codec<JsonValue> = {
  kind: 'other',
  fromJson(value) {
    // As a field of a `model` this never meets null, which counts as absent there; as a list
    // element it does.
    if (value === null || value === undefined) throw mismatch('a value', value);
    return value as JsonValue;
  },
  toJson: (value) => value,
  example: () => ({ text: 'text', number: new NumberToken('5.0') }),
};

/** Any JSON object, as it came. */
export const jsonObject: Codec<JsonObject> = {
  kind: 'other',
  fromJson(value) {
    if (!isJsonObject(value)) throw mismatch('an object', value);
    return value;
  },
  toJson: (value) => value,
  example: () => ({ text: 'text' }),
};
