import { type HttpRequest, type HttpResponse, parseJson, stringifyJson } from 'sarvo_http';

/** A reply as it is kept: its own copy, which no caller can change. */
export interface CachedReply {
  readonly status: number;
  readonly headers: Readonly<Record<string, string>>;
  /** JSON text, or the bytes as they came. */
  readonly content: string | Uint8Array;
  /** In milliseconds, like all times here. */
  readonly date: number;
  readonly keepUntil: number;
}

export function toCached(
  { status, headers, body }: HttpResponse,
  keepFor = Number.POSITIVE_INFINITY,
): CachedReply {
  const content = body instanceof Uint8Array ? body.slice() : stringifyJson(body);
  const date = Date.parse(headers.date ?? '') || Date.now();
  return { status, headers, content, date, keepUntil: Date.now() + keepFor };
}

export function fromCached({ status, headers, content }: CachedReply, request: HttpRequest): HttpResponse {
  const body = typeof content === 'string' ? parseJson(content) : content.slice();
  return { request, status, headers, body };
}

export function isStale({ headers, date }: CachedReply): boolean {
  const directives = headers['cache-control'] ?? '';
  if (/no-cache|must-revalidate/.test(directives)) return true;
  const maxAge = /max-age=(\d+)/.exec(directives)?.[1];
  const freshUntil = maxAge ? date + Number(maxAge) * 1000 : Date.parse(headers.expires ?? '');
  return freshUntil < Date.now();
}

/** Whether the back-end says how the reply can be kept and checked later. */
export function hasCacheDirectives({ headers }: HttpResponse): boolean {
  const canBeChecked = 'etag' in headers || 'last-modified' in headers;
  return canBeChecked && !headers['cache-control']?.includes('no-store');
}
