/*
 * Rules out null, arrays and `NumberToken` instances, which `typeof` calls objects too.
 */
import { type JsonObject, NumberToken } from 'sarvo_http/json';

export function isJsonObject(json: unknown): json is JsonObject {
  return typeof json === 'object' && json !== null && !Array.isArray(json) && !(json instanceof NumberToken);
}
