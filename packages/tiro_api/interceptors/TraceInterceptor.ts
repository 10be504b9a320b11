import type { HttpInterceptor, HttpRequest } from 'sarvo_http';
import { timeUuids } from './timeUuids.ts';
import { withHeaders } from './withHeaders.ts';

/** Gives every request, a repeated one too, an identifier that the back-end's traces carry on. */
export class TraceInterceptor implements HttpInterceptor {
  readonly #uuid: () => string;

  constructor(random: () => number = Math.random) {
    this.#uuid = timeUuids(random);
  }

  onRequest(request: HttpRequest): HttpRequest {
    const traceparent = `00-${this.#uuid()}-${this.#uuid().slice(0, 16)}-01`;
    return withHeaders(request, { traceparent });
  }
}
