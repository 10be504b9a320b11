import { type HttpInterceptor, type HttpRequest, requestUrl } from 'sarvo_http';
import { withHeaders } from './withHeaders.ts';

/** Names the request's own address as its referrer. Browsers allow no such header. */
export class IdentityInterceptor implements HttpInterceptor {
  readonly #isWeb: boolean;

  constructor(isWeb: boolean) {
    this.#isWeb = isWeb;
  }

  onRequest(request: HttpRequest): HttpRequest {
    return withHeaders(request, { referer: this.#isWeb ? undefined : requestUrl(request) });
  }
}
