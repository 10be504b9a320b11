/*
 * Builds a complete GET request for tests; `changes` replace whole fields, as the spread is
 * shallow.
 */
import type { HttpRequest } from './HttpRequest.ts';

export function testRequest(changes: Partial<HttpRequest> = {}): HttpRequest {
  return {
    method: 'GET',
    baseUrl: 'https://api.test/',
    path: '/loans',
    query: [],
    headers: {},
    responseType: 'json',
    timeouts: {},
    extra: {},
    disclosure: { path: '/loans/{number}' },
    ...changes,
  };
}
