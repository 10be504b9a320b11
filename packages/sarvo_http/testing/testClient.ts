/*
 * Gives tests a complete request and a `ChainHttpClient` whose transport is a mock. A request
 * passes the interceptors set with `use`, and `backEnd` answers it and records the call.
 */
import { vi } from 'vitest';
import { ChainHttpClient } from '../ChainHttpClient.ts';
import type { HttpInterceptor } from '../HttpInterceptor.ts';
import type { HttpRequest, HttpResponse } from '../HttpRequest.ts';

export function testRequest(changes: Partial<HttpRequest> = {}): HttpRequest {
  return {
    method: 'GET',
    baseUrl: 'https://api.test',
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

type Reply = Partial<Omit<HttpResponse, 'request'>>;

/** A client with the given chain, before a back-end that answers as `respond` says. */
export function testClient(respond: (request: HttpRequest) => Reply | Promise<Reply>) {
  // What `respond` leaves out falls back to status 200, no headers and an empty body; the response
  // carries the request that arrived here.
  const backEnd = vi.fn(
    async (request: HttpRequest): Promise<HttpResponse> => ({
      request,
      status: 200,
      headers: {},
      body: '',
      ...(await respond(request)),
    }),
  );
  const client = new ChainHttpClient({ baseUrl: '', headers: {}, timeouts: {} }, backEnd);
  // Each call replaces the whole chain and adds nothing to the former one.
  const use = (...interceptors: HttpInterceptor[]) => {
    client.interceptors = interceptors;
  };
  return { client, backEnd, use };
}
