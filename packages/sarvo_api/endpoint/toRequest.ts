/*
 * Turns an endpoint's table and the arguments of one call into the request object for an HTTP
 * client; nothing is sent here. The body is made first, because its kind decides which shared
 * headers stay. Path, query, table headers and disclosure are then derived from the same
 * arguments.
 */
import type { HttpClient, HttpRequest } from 'sarvo_http';
import type { CallOptions } from './CallOptions.ts';
import type { Endpoint } from './Endpoint.ts';
import { toBody } from './toBody.ts';
import { toDisclosure } from './toDisclosure.ts';
import { toPath } from './toPath.ts';
import { type Arguments, toTexts } from './toTexts.ts';

export async function toRequest(
  client: HttpClient,
  endpoint: Endpoint,
  values: Arguments,
  { headers = {}, extra = {}, accepts, signal, timeouts = client.options.timeouts }: CallOptions,
): Promise<HttpRequest> {
  const { method, table } = endpoint;
  const { baseUrl, headers: baseHeaders } = client.options;
  const body = await toBody(endpoint, values);
  // The client's content type is that of JSON: a form brings its own.
  const sharedHeaders = [...Object.entries(headers), ...Object.entries(baseHeaders)].filter(
    ([name]) => body?.kind === 'json' || name.toLowerCase() !== 'content-type',
  );
  // The order decides, since a later entry replaces an earlier one once names are in lower case:
  // the table's headers win over the client's, and those over the call's.
  const allHeaders = [...sharedHeaders, ...toTexts(table.headers, values)];
  return {
    method,
    baseUrl,
    path: toPath(endpoint, values),
    query: toTexts(table.query, values),
    headers: Object.fromEntries(allHeaders.map(([name, value]) => [name.toLowerCase(), value])),
    body,
    responseType: responseTypeOf(table),
    timeouts,
    accepts,
    extra,
    signal,
    disclosure: toDisclosure(endpoint, values),
  };
}

/**
 * A raw reply wraps its codec, so it is unwrapped before the kind is looked at.
 */
function responseTypeOf({ reply }: Endpoint['table']): HttpRequest['responseType'] {
  if (reply === undefined) return 'none';
  const codec = 'raw' in reply ? reply.raw : reply;
  return codec.kind === 'bytes' ? 'bytes' : 'json';
}
