import type { HttpInterceptor, HttpRequest } from 'sarvo_http';
import { Messages } from 'sarvo_l10n';
import { withHeaders } from './withHeaders.ts';

/** Asks for answers in the app's language, unless the request names another. */
export class ContentInterceptor implements HttpInterceptor {
  onRequest(request: HttpRequest): HttpRequest {
    if (request.headers['content-language']) return request;
    return withHeaders(request, { 'content-language': Messages.locale });
  }
}
