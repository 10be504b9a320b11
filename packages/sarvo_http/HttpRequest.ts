import type { JsonValue } from './json/JsonValue.ts';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export type HttpBody =
  | { readonly kind: 'json'; readonly value: unknown }
  | { readonly kind: 'form'; readonly fields: Readonly<Record<string, string>> }
  | { readonly kind: 'multipart'; readonly data: FormData }
  | { readonly kind: 'bytes'; readonly bytes: Uint8Array; readonly contentType: string };

/** One request, complete. Interceptors change it by passing on another. */
export interface HttpRequest {
  readonly method: HttpMethod;
  /** With its scheme; may end in "/". */
  readonly baseUrl: string;
  /** Encoded already. */
  readonly path: string;
  /** In order; a name may stand more than once. */
  readonly query: readonly (readonly [name: string, value: string])[];
  /** Names in lower case. */
  readonly headers: Readonly<Record<string, string>>;
  readonly body?: HttpBody;
  /** "none" where nobody reads the body of a successful reply. */
  readonly responseType: 'json' | 'bytes' | 'none';
  readonly timeouts: HttpTimeouts;
  /** Statuses that count as success; 200 to 299 where left out. */
  readonly accepts?: readonly number[];
  /** Values for interceptors: they never travel. */
  readonly extra: Readonly<Record<string, unknown>>;
  readonly signal?: AbortSignal;
  /** What others may know of it; nothing but the method where left out. */
  readonly disclosure?: Disclosure;
}

/** In milliseconds; no limit where left out. */
export interface HttpTimeouts {
  readonly connect?: number;
  readonly send?: number;
  readonly receive?: number;
}

export interface HttpResponse {
  readonly request: HttpRequest;
  readonly status: number;
  readonly headers: Readonly<Record<string, string>>;
  /** JSON where the reply declares it, else text; bytes where the request asks for them. */
  readonly body: JsonValue | Uint8Array;
}

/** What logs, recorded traffic and error reports may tell of a request. Whatever is left out stays secret. */
export interface Disclosure {
  /** With the names of its parameters in place of their values: "/v2/loans/{contractNumber}". */
  readonly path: string;
  query?(): JsonValue;
  body?(): JsonValue;
  reply?(response: Pick<HttpResponse, 'status' | 'body'>): JsonValue;
}
