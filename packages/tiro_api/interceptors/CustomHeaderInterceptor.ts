import type { IPlatformService } from 'kub_platform';
import type { HttpInterceptor, HttpRequest } from 'sarvo_http';
import type { CustomHeaderRepository } from '../testScenarios/CustomHeaderRepository.ts';
import { testHeaders } from '../testScenarios/testHeaders.ts';
import { withHeaders } from './withHeaders.ts';

interface CustomHeaderOptions {
  readonly platform: IPlatformService;
  readonly testScenarios: CustomHeaderRepository;
  /** Browsers name themselves. */
  readonly isWeb: boolean;
}

/** Says who asks, and for what kind of answer. */
export class CustomHeaderInterceptor implements HttpInterceptor {
  readonly #options: CustomHeaderOptions;

  constructor(options: CustomHeaderOptions) {
    this.#options = options;
  }

  async onRequest(request: HttpRequest): Promise<HttpRequest> {
    const { platform, testScenarios, isWeb } = this.#options;
    return withHeaders(request, {
      accept: 'application/json',
      'user-agent': isWeb ? undefined : await platform.getUserAgent().catch(() => undefined),
      // Phones keep replies on the disk unless the request forbids it. Browsers are told so by `fetch`.
      'cache-control': isWeb ? undefined : 'no-store',
      ...(await testHeaders(testScenarios, request.path).catch(() => ({}))),
    });
  }
}
