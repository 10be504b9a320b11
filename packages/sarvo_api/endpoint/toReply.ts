/*
 * Turns a response into what the caller gets: nothing, the decoded body, or a raw reply that
 * decodes when asked.
 */
import type { HttpResponse } from 'sarvo_http';
import type { Codec } from '../codec/Codec.ts';
import { DecodingError } from '../codec/DecodingError.ts';
import type { Endpoint } from './Endpoint.ts';
import type { RawReply } from './RawReply.ts';

/** What the caller gets, in the form that the endpoint's table names. */
export function toReply(endpoint: Endpoint, { status, headers, body }: HttpResponse): unknown {
  const { reply } = endpoint.table;
  if (reply === undefined) return undefined;
  if (!('raw' in reply)) return readBody(endpoint, reply, body);
  // Each `read()` decodes anew, and any error surfaces there.
  const read = () => readBody(endpoint, reply.raw, body);
  return { status, headers, body, read } satisfies RawReply<unknown>;
}

function readBody({ method, path }: Endpoint, codec: Codec<unknown>, body: HttpResponse['body']): unknown {
  try {
    // Without this check, `text` would take the empty body for a value.
    if (body === '') throw new DecodingError('the reply has no body');
    return codec.fromJson(body);
  } catch (error) {
    // Names the endpoint by its path template, so the message doesn't carry the call's path
    // values.
    throw error instanceof DecodingError ? new DecodingError(`${method} ${path}: ${error.message}`) : error;
  }
}
