/*
 * Tells keyed objects from `null`, arrays and `NumberToken`, all `object` to `typeof`.
 */
import { type JsonObject, NumberToken } from './JsonValue.ts';

export function isJsonObject(json: unknown): json is JsonObject {
  return typeof json === 'object' && json !== null && !Array.isArray(json) && !(json instanceof NumberToken);
}
