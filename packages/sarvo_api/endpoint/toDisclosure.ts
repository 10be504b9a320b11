/*
 * Prepares what may be shown of a call: the path as a template, without its values, and functions
 * for the rest, so nothing is encoded until somebody asks. Values go through `toJson` first,
 * because `disclose` judges the JSON form.
 */
import type { Disclosure, JsonObject, JsonValue } from 'sarvo_http';
import { disclose, shapeOf } from '../codec/disclose.ts';
import type { Fields } from '../codec/fields.ts';
import type { Endpoint } from './Endpoint.ts';
import type { Arguments } from './toTexts.ts';

/** What others may read of a call: the values that the endpoint's table knows to be harmless. */
export function toDisclosure({ path, table }: Endpoint, values: Arguments): Disclosure {
  const { body, reply } = table;
  const bodyCodec = body && 'optional' in body ? body.optional : body;
  const replyCodec = reply && 'raw' in reply ? reply.raw : reply;
  return {
    path,
    query: () => discloseAll(table.query, values),
    body: () => {
      // Without a form or parts either, this gives an empty object.
      if (bodyCodec === undefined) return discloseAll(table.form ?? table.parts, values);
      return values.body === undefined ? null : disclose(bodyCodec, bodyCodec.toJson(values.body));
    },
    // The table describes successful replies only.
    reply: (response) =>
      replyCodec && response.status < 300 ? disclose(replyCodec, response.body) : shapeOf(response.body),
  };
}

function discloseAll(fields: Fields = {}, values: Arguments): JsonValue {
  const shown: JsonObject = {};
  for (const [name, field] of Object.entries(fields)) {
    // Only null and undefined fall through `??`, so a fixed `false` or 0 is shown too.
    const value = field.fixed ?? values[name];
    if (value === undefined) continue;
    // A file is replaced by a phrase before its codec is called, so neither its name nor its
    // content gets out.
    shown[field.wireName ?? name] = field.kind === 'file' ? 'a file' : disclose(field, field.toJson(value));
  }
  return shown;
}
