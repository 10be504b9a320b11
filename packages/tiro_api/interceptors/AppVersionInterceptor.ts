/*
 * Adds the app's version and build number to each request, as in "1.2.3 (45)".
 */
import type { IPlatformService } from 'kub_platform';
import type { HttpInterceptor, HttpRequest } from 'sarvo_http';
import { withHeaders } from './withHeaders.ts';

export class AppVersionInterceptor implements HttpInterceptor {
  readonly #platform: IPlatformService;

  constructor(platform: IPlatformService) {
    this.#platform = platform;
  }

  async onRequest(request: HttpRequest): Promise<HttpRequest> {
    // A failure to read the version must not stop the request, which then goes out without this
    // header.
    const info = await this.#platform.getPackageInfo().catch(() => undefined);
    if (info === undefined) return request;
    return withHeaders(request, { 'x-client-version': `${info.version} (${info.buildNumber})` });
  }
}
