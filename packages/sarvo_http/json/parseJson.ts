import { JsonReader } from './JsonReader.ts';
import type { JsonValue } from './JsonValue.ts';

// Only a number that stands where a value may stand counts; in a date's "05:00.000" there is none.
const fraction = /\d[.eE](?<=(?:"\s*:|[[,]|^)\s*-?\d+.)/;
// Sixteen single digits and not `\d{16}`: engines skip ahead by the former, and take a tenth of the time.
const longNumber = new RegExp(`${'\\d'.repeat(16)}(?<=(?:"\\s*:|[[,]|^)\\s*-?\\d{16})`);

/** Reads JSON without losing digits. Throws a `SyntaxError` where the text is no JSON. */
export function parseJson(text: string): JsonValue {
  const value: JsonValue = JSON.parse(text);
  return fraction.test(text) || longNumber.test(text) ? new JsonReader(text).read() : value;
}
