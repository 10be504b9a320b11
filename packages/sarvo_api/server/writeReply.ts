import { stringifyJson } from 'sarvo_http/json';
import type { Endpoint } from '../endpoint/Endpoint.ts';
import type { RawReply } from '../endpoint/RawReply.ts';

/** What the back-end gives: for a raw reply, what its `read` finds. */
export type Given<R> = R extends RawReply<infer T> ? T : R;

/** A reply in the form that the endpoint's table names. */
export function writeReply<R>(
  { table }: Endpoint<never, R>,
  value: Given<R>,
  init: ResponseInit = {},
): Response {
  const codec = table.reply && 'raw' in table.reply ? table.reply.raw : table.reply;
  if (codec === undefined) return new Response(null, { status: 204, ...init });
  const isBytes = codec.kind === 'bytes';
  const headers = new Headers(init.headers);
  headers.set('content-type', isBytes ? 'application/octet-stream' : 'application/json');
  return new Response(isBytes ? (value as BodyInit) : stringifyJson(codec.toJson(value)), {
    ...init,
    headers,
  });
}
