import { token } from 'sarvo_core';
import type { HttpError, HttpInterceptor } from 'sarvo_http';
import type { SarvoEvent } from 'sarvo_shared_core';

/** The analytics channel that hears of HTTP failures, in the markets that have it. */
export interface IHttpErrorChannel {
  trackEvent(name: string, properties: Readonly<Record<string, string>>, event: SarvoEvent): void;
}
export const IHttpErrorChannel = token<IHttpErrorChannel>('IHttpErrorChannel');

/** Reports time-outs and a back-end that cannot be reached behind its gateway. */
export class GAErrorInterceptor implements HttpInterceptor {
  readonly #channel: IHttpErrorChannel;

  constructor(channel: IHttpErrorChannel) {
    this.#channel = channel;
  }

  onError(error: HttpError): HttpError {
    const { kind, status, request } = error;
    const isTimeout = kind === 'connectTimeout' || kind === 'sendTimeout' || kind === 'receiveTimeout';
    const isGatewayError = kind === 'response' && [502, 503, 504].includes(status ?? 0);
    if (isTimeout || isGatewayError) {
      const category = `http_error_${isTimeout ? '' : status}`;
      const action = request.headers.traceparent ?? 'no_trace_parrent';
      this.#channel.trackEvent(
        'http_error',
        { category, action, label1: request.disclosure?.path ?? '' },
        'httpErrorTracking',
      );
    }
    return error;
  }
}
