import { isJsonObject, type JsonObject, type JsonValue, NumberToken } from 'sarvo_http/json';
import type { Codec } from './Codec.ts';
import type { Fields } from './fields.ts';
import type { Model } from './model.ts';

/** What others may read of a value: the parts that are known to be harmless, and the shape of all others. */
export function disclose(codec: Codec<unknown>, json: unknown): JsonValue {
  const { item } = codec;
  if (item && Array.isArray(json)) return json.map((element) => disclose(item, element));
  if (isModel(codec) && isJsonObject(json)) return discloseMembers(codec.fields, json);
  if (!codec.isHarmless || !fits(codec, json)) return shapeOf(json);
  return json instanceof NumberToken ? json.text : (json as JsonValue);
}

/** Leaves names out as well: nobody knows what they tell. */
export function shapeOf(json: unknown): JsonValue {
  if (json === null || json === undefined || json === '') return null;
  if (json instanceof Uint8Array) return `${json.length} bytes`;
  if (Array.isArray(json)) return `a list of ${json.length}`;
  if (isJsonObject(json)) return `an object of ${Object.keys(json).length}`;
  return '***';
}

const isModel = (codec: Codec<unknown>): codec is Model<Fields> => 'fields' in codec;

function discloseMembers(fields: Fields, json: JsonObject): JsonObject {
  const members = Object.entries(fields).map(([name, field]) => {
    const wireName = field.wireName ?? name;
    return [wireName, disclose(field, json[wireName])];
  });
  return Object.fromEntries(members);
}

/** A text that came in a number's place is not what the table vouches for. */
function fits(codec: Codec<unknown>, json: unknown): boolean {
  try {
    codec.fromJson(json);
    return true;
  } catch {
    return false;
  }
}
