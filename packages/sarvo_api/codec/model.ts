/*
 * Turns a table of fields into a codec for an object. The table is laid out once, when the model
 * is built, and both directions walk it, so names and order agree. An absent field gets no key
 * when read, yet is written as null.
 */
import { isJsonObject, type JsonObject } from 'sarvo_http/json';
import type { Codec } from './Codec.ts';
import { DecodingError, mismatch } from './DecodingError.ts';
import type { Fields, ValuesOf } from './fields.ts';
import { readMember } from './readMember.ts';

export interface Model<F extends Fields> extends Codec<ValuesOf<F>> {
  /**
   * `disclose` knows a model by this property and judges its members one by one with it.
   */
  readonly fields: F;
}

/** A JSON object with these fields, in this order. Others are ignored. */
export function model<const F extends Fields>(fields: F): Model<F> {
  const table = Object.entries(fields).map(([name, codec]) => ({
    name,
    wireName: codec.wireName ?? name,
    codec,
    isRequired: codec.isRequired,
  }));
  return {
    kind: 'other',
    fields,
    fromJson(json) {
      if (!isJsonObject(json)) throw mismatch('an object', json);
      const values: Record<string, unknown> = {};
      for (const { name, wireName, codec, isRequired } of table) {
        const member = json[wireName];
        // Null and absent are one case, settled before the field's codec is asked: a required
        // field fails, an optional one is skipped.
        if (member === undefined || member === null) {
          if (isRequired) throw new DecodingError('is missing', wireName);
          continue;
        }
        values[name] = readMember(codec, member, wireName);
      }
      return values as ValuesOf<F>;
    },
    toJson(values) {
      const json: JsonObject = {};
      for (const { name, wireName, codec } of table) {
        const value = values[name as keyof typeof values];
        // For `model({ number: text })`, `{}` becomes `{ number: null }`.
        json[wireName] = value === undefined ? null : codec.toJson(value);
      }
      return json;
    },
    example: () => Object.fromEntries(table.map(({ name, codec }) => [name, codec.example()])) as ValuesOf<F>,
  };
}
