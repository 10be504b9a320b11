import type { HttpRequest, HttpResponse } from './HttpRequest.ts';

/** Carries one request to the back-end. Every status is a reply; without one it rejects with an `HttpError`. */
export type HttpTransport = (request: HttpRequest) => Promise<HttpResponse>;
