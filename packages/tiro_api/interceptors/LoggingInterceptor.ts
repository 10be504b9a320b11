/*
 * Turns each failed request into log lines, whose level depends on the kind of failure, and hands
 * the same error on, so that later handlers and the caller still see it.
 */
import { endpointOf, type HttpError, type HttpInterceptor } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';

const statusTexts: Readonly<Record<number, string>> = {
  400: 'Bad Request error',
  404: 'Not Found error',
  500: 'Internal Server error',
};

/** Logs every failure. Endpoints are named by their template: a filled path holds contract numbers. */
export class LoggingInterceptor implements HttpInterceptor {
  readonly #logger: Logger;

  constructor(logger: Logger) {
    this.#logger = logger;
  }

  onError(error: HttpError): HttpError {
    const { kind, status } = error;
    const { baseUrl } = error.request;
    const endpoint = endpointOf(error.request);
    switch (kind) {
      case 'connectTimeout':
      case 'sendTimeout':
      case 'receiveTimeout':
        this.#logger.e(`HTTP ${kind} [${endpoint}]`, error);
        break;
      // A reply with an error status gives two lines: one that names the endpoint and one with a
      // fixed text for the status. A 404 gives "Not Found error"; a 503, which isn't in the table,
      // gives the general text.
      case 'response':
        this.#logger.e(`HTTP response error [${baseUrl} ${endpoint}]`, error);
        this.#logger.wtf(statusTexts[status ?? 0] ?? 'HTTP response error', error);
        break;
      case 'cancel':
        this.#logger.w(`HTTP request cancelled [${baseUrl}]`, error);
        break;
      // A failed connection ends here too, as it has no case of its own.
      default:
        this.#logger.wtf('Unknown HTTP failure', error);
    }
    return error;
  }
}
