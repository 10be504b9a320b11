import type { HttpRequest } from 'sarvo_http';

/** The request with some headers set; one given as `undefined` is left out of it. */
export function withHeaders(
  request: HttpRequest,
  changes: Readonly<Record<string, string | undefined>>,
): HttpRequest {
  const headers = { ...request.headers };
  for (const [name, value] of Object.entries(changes)) {
    if (value !== undefined) headers[name] = value;
    else if (name in headers) delete headers[name];
  }
  return { ...request, headers };
}
