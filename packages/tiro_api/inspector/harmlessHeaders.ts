/**
 * Keeps each header's name but replaces its value with "***" unless the name is listed here. Names
 * are compared exactly, so `Content-Type` in capitals would be hidden.
 */
const harmless = new Set([
  'accept',
  'cache-control',
  'content-language',
  'content-length',
  'content-type',
  'date',
  'etag',
  'retry-after',
  'traceparent',
  'user-agent',
  'x-client-version',
  'x-retryrequestflag',
  'x-zud',
]);

/** The values of all others may be secrets. */
export function harmlessHeaders(headers: Readonly<Record<string, string>>): Record<string, string> {
  const shown = Object.entries(headers).map(([name, value]) => [name, harmless.has(name) ? value : '***']);
  return Object.fromEntries(shown);
}
