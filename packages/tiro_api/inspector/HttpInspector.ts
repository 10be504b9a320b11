import { BehaviorSubject, type Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { HttpBody, HttpError, HttpRequest, HttpResponse } from 'sarvo_http';
import { maskedText } from './maskedText.ts';

/** One recorded request, as texts without secrets. */
export interface HttpExchange {
  readonly id: number;
  readonly title: string;
  readonly startedAt: number;
  readonly request: string;
  /** The status, or why there is none; absent while the request runs. */
  readonly outcome?: string;
  readonly milliseconds?: number;
  readonly reply?: string;
}

const idKey = 'inspector_id';
const longestList = 100;

/** Keeps the latest requests for a developer to look at. They never leave the memory. */
export class HttpInspector {
  readonly #exchanges = new BehaviorSubject<readonly HttpExchange[]>([]);
  #lastId = 0;

  /** The latest first. */
  get exchanges(): Observable<readonly HttpExchange[]> {
    return this.#exchanges;
  }

  recordRequest(request: HttpRequest): HttpRequest {
    const id = ++this.#lastId;
    const { method, baseUrl, path, query, headers, body } = request;
    const exchange = {
      id,
      title: `${method} ${path}`,
      startedAt: Date.now(),
      request: maskedText({
        baseUrl,
        query: Object.fromEntries(query),
        headers,
        body: body && content(body),
      }),
    };
    this.#exchanges.next([exchange, ...this.#exchanges.value].slice(0, longestList));
    return { ...request, extra: { ...request.extra, [idKey]: id } };
  }

  recordReply({ request, status, headers, body }: HttpResponse): void {
    const shown = body instanceof Uint8Array ? `${body.length} bytes` : body;
    this.#end(request, String(status), maskedText({ headers, body: shown }));
  }

  recordError(error: HttpError): void {
    if (error.response) this.recordReply(error.response);
    else this.#end(error.request, error.kind);
  }

  clear(): void {
    this.#exchanges.next([]);
  }

  #end(request: HttpRequest, outcome: string, reply?: string): void {
    const end = (exchange: HttpExchange) => {
      const milliseconds = Date.now() - exchange.startedAt;
      return { ...exchange, outcome, milliseconds, reply };
    };
    this.#exchanges.next(
      this.#exchanges.value.map((exchange) =>
        exchange.id === request.extra[idKey] ? end(exchange) : exchange,
      ),
    );
  }
}
export const HttpInspectorToken = token<HttpInspector>('HttpInspector');

function content(body: HttpBody): unknown {
  switch (body.kind) {
    case 'json':
      return body.value;
    case 'form':
      return body.fields;
    case 'multipart':
      return 'several parts';
    case 'bytes':
      return `${body.bytes.length} bytes`;
  }
}
