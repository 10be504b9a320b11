import { JsonReader } from './JsonReader.ts';
import type { JsonValue } from './JsonValue.ts';

/**
 * Finds a number with a fraction, an exponent or more than 15 digits where a value may stand. It also finds
 * one inside a text (", 12.5"): that costs time and changes nothing.
 */
const specialNumber = /(?:"\s*:|[[,]|^)\s*-?(?:\d{16}|\d+[.eE])/;

/** Reads JSON without losing digits. Throws a `SyntaxError` where the text is no JSON. */
export function parseJson(text: string): JsonValue {
  const value: JsonValue = JSON.parse(text);
  return specialNumber.test(text) ? new JsonReader(text).read() : value;
}
