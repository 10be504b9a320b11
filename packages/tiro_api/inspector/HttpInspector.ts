/*
 * Keeps a list of exchanges in a subject, which hands the current list to whoever subscribes and a
 * new list after each change. A request is entered first and gets an id in its `extra`. The reply
 * or error brings that request back, and the id finds the exchange to complete. Bodies and queries
 * come from the request's disclosure and headers pass through a filter, so raw values of these
 * don't enter the list.
 */
import { BehaviorSubject, type Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { HttpError, HttpRequest, HttpResponse, JsonValue } from 'sarvo_http';
import { harmlessHeaders } from './harmlessHeaders.ts';

/** One recorded request and what came of it: all that others may know of them. */
export interface HttpExchange {
  readonly id: number;
  readonly startedAt: Date;
  readonly method: string;
  readonly server: string;
  readonly endpoint: string;
  /** By the name that the back-end sees. */
  readonly client: string;
  readonly request: {
    readonly query: JsonValue;
    readonly headers: JsonValue;
    readonly body: JsonValue;
  };
  readonly response?: {
    readonly status: number;
    readonly headers: JsonValue;
    readonly body: JsonValue;
  };
  /** Why no reply came. */
  readonly failure?: string;
  /** Absent while the request runs. */
  readonly milliseconds?: number;
}

const idKey = 'inspector_id';
const longestList = 100;

/** Keeps the latest requests: developers look at them, and error reports tell of them. */
export class HttpInspector {
  readonly #exchanges = new BehaviorSubject<readonly HttpExchange[]>([]);
  #lastId = 0;

  /** The latest first. */
  get exchanges(): Observable<readonly HttpExchange[]> {
    return this.#exchanges;
  }

  recordRequest(request: HttpRequest): HttpRequest {
    const id = ++this.#lastId;
    const { method, baseUrl, headers, disclosure } = request;
    const exchange: HttpExchange = {
      id,
      startedAt: new Date(),
      method,
      server: baseUrl,
      endpoint: disclosure?.path ?? '',
      client: headers['x-zud'] ?? '',
      request: {
        query: disclosure?.query?.() ?? null,
        headers: harmlessHeaders(headers),
        body: disclosure?.body?.() ?? null,
      },
    };
    // The newest goes in front and the cut drops the oldest: request 101 pushes out request 1.
    this.#exchanges.next([exchange, ...this.#exchanges.value].slice(0, longestList));
    // The id stands after the spread, so a request that is sent again with its old `extra` gets an
    // id and an exchange of its own.
    return { ...request, extra: { ...request.extra, [idKey]: id } };
  }

  recordReply(response: HttpResponse): void {
    const { request, status, headers } = response;
    const body = request.disclosure?.reply?.(response) ?? null;
    this.#end(request, { response: { status, headers: harmlessHeaders(headers), body } });
  }

  recordError(error: HttpError): void {
    // An error with a response is recorded like any reply, with status and body. Without one, its
    // kind is all there is to tell.
    if (error.response) this.recordReply(error.response);
    else this.#end(error.request, { failure: error.kind });
  }

  clear(): void {
    this.#exchanges.next([]);
  }

  /**
   * Completes the exchange by replacing it with a copy, since those handed out earlier must not
   * change. If it was cleared or pushed out meanwhile, no id matches and the entries stay as they
   * are.
   */
  #end(request: HttpRequest, outcome: Pick<HttpExchange, 'response' | 'failure'>): void {
    const end = (exchange: HttpExchange) => {
      const milliseconds = Date.now() - exchange.startedAt.getTime();
      return { ...exchange, ...outcome, milliseconds };
    };
    this.#exchanges.next(
      this.#exchanges.value.map((exchange) =>
        exchange.id === request.extra[idKey] ? end(exchange) : exchange,
      ),
    );
  }
}
export const HttpInspectorToken = token<HttpInspector>('HttpInspector');
