import type { HttpRequest } from './HttpRequest.ts';

/** The address that a request goes to, with its query. */
export function requestUrl({ baseUrl, path, query }: HttpRequest): string {
  const start = path.startsWith('/') && baseUrl.endsWith('/') ? baseUrl.slice(0, -1) : baseUrl;
  if (query.length === 0) return start + path;
  const pairs = query.map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`);
  return `${start}${path}?${pairs.join('&')}`;
}
