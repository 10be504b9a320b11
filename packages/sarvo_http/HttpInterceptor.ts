import type { HttpError } from './HttpError.ts';
import type { HttpRequest, HttpResponse } from './HttpRequest.ts';

/** Ends a request with this reply: no later interceptor sees it. */
export class Answer {
  readonly response: HttpResponse;

  constructor(response: HttpResponse) {
    this.response = response;
  }
}

type Step<T> = T | Answer | Promise<T | Answer>;

/**
 * One step of a client's chain. Each phase passes on what it returns, changed or not;
 * it may instead return an `Answer`, or throw to end the request with that error.
 */
export interface HttpInterceptor {
  onRequest?(request: HttpRequest): Step<HttpRequest>;
  /** For replies with an accepted status. */
  onResponse?(response: HttpResponse): Step<HttpResponse>;
  /** Runs in the order of the chain as well, not backwards. */
  onError?(error: HttpError): Step<HttpError>;
}
