import type { HttpRequest } from './HttpRequest.ts';

/** The address that a request goes to, with its query, which is encoded like a form. */
export function requestUrl({ baseUrl, path, query }: HttpRequest): string {
  const start = path.startsWith('/') && baseUrl.endsWith('/') ? baseUrl.slice(0, -1) : baseUrl;
  if (query.length === 0) return start + path;
  const encode = (text: string) => encodeURIComponent(text).replaceAll('%20', '+');
  const pairs = query.map(([name, value]) => `${encode(name)}=${encode(value)}`);
  return `${start}${path}?${pairs.join('&')}`;
}
