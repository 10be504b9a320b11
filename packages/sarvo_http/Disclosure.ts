import type { HttpResponse } from './HttpRequest.ts';
import type { JsonValue } from './json/JsonValue.ts';

/** What logs, recorded traffic and error reports may tell of a request. Whatever is left out stays secret. */
export interface Disclosure {
  /** With the names of its parameters in place of their values: "/v2/loans/{contractNumber}". */
  readonly path: string;
  query?(): JsonValue;
  body?(): JsonValue;
  reply?(response: Pick<HttpResponse, 'status' | 'body'>): JsonValue;
}
