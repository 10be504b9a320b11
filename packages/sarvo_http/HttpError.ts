import type { HttpRequest, HttpResponse } from './HttpRequest.ts';

export type HttpErrorKind =
  | 'connectTimeout'
  | 'sendTimeout'
  | 'receiveTimeout'
  /** A reply came, with a status that the request doesn't accept. */
  | 'response'
  /** Called off; `cause` holds the reason. */
  | 'cancel'
  /** No reply of the back-end: it could not be reached, or a page came in its place. */
  | 'connection'
  | 'other';

/** Why a request failed. Its text names method and endpoint only: paths, bodies and headers hold secrets. */
export class HttpError extends Error {
  override readonly name = 'HttpError';
  readonly kind: HttpErrorKind;
  // Private, so that no console or crash reporter prints them with the error.
  readonly #request: HttpRequest;
  readonly #response: HttpResponse | undefined;

  constructor(
    kind: HttpErrorKind,
    request: HttpRequest,
    details: { readonly response?: HttpResponse; readonly cause?: unknown } = {},
  ) {
    const status = details.response ? ` ${details.response.status}` : '';
    super(`${kind}${status}: ${endpointOf(request)}`, { cause: details.cause });
    this.kind = kind;
    this.#request = request;
    this.#response = details.response;
  }

  get request(): HttpRequest {
    return this.#request;
  }

  get response(): HttpResponse | undefined {
    return this.#response;
  }

  get status(): number | undefined {
    return this.#response?.status;
  }
}

/** "GET /v2/loans/{contractNumber}" */
export function endpointOf({ method, disclosure }: HttpRequest): string {
  return disclosure ? `${method} ${disclosure.path}` : method;
}

/** The customer is offline or the back-end does not answer in time. An upload that takes too long is no such error. */
export function isNetworkError(error: unknown): boolean {
  return (
    error instanceof HttpError && ['connectTimeout', 'receiveTimeout', 'connection'].includes(error.kind)
  );
}

/** The same, uploads included: to the customer, a network that is too slow for them is as good as none. */
export const isConnectionLost = (error: HttpError): boolean =>
  isNetworkError(error) || error.kind === 'sendTimeout';
