import type { HttpClient, HttpRequest } from 'sarvo_http';
import type { CallOptions } from './CallOptions.ts';
import type { Endpoint } from './Endpoint.ts';
import { toBody } from './toBody.ts';
import { toPath } from './toPath.ts';
import { type Arguments, toTexts } from './toTexts.ts';

export async function toRequest(
  client: HttpClient,
  endpoint: Endpoint,
  values: Arguments,
  { headers = {}, extra = {}, accepts, signal }: CallOptions,
): Promise<HttpRequest> {
  const { method, table } = endpoint;
  const { baseUrl, timeouts, headers: baseHeaders } = client.options;
  const body = await toBody(endpoint, values);
  const ownHeaders = toTexts(table.headers, values);
  const allHeaders = [...Object.entries(headers), ...Object.entries(baseHeaders), ...ownHeaders]
    .map(([name, value]) => [name.toLowerCase(), value])
    // The client's content type is that of JSON: a form brings its own.
    .filter(([name]) => body?.kind === 'json' || name !== 'content-type');
  return {
    method,
    baseUrl,
    path: toPath(endpoint, values),
    query: toTexts(table.query, values),
    headers: Object.fromEntries(allHeaders),
    body,
    responseType: repliesWithBytes(table) ? 'bytes' : 'json',
    timeouts,
    accepts,
    extra,
    signal,
  };
}

function repliesWithBytes({ reply }: Endpoint['table']): boolean {
  const codec = reply && 'raw' in reply ? reply.raw : reply;
  return codec?.kind === 'bytes';
}
