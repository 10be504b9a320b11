/*
 * Passes requests, replies and errors to the inspector while at least one of two flags is on, and
 * lets them through unrecorded otherwise. The switch starts off and is set anew at each change of
 * the flags, so nothing is recorded before the first change has been read.
 */
import { token } from 'sarvo_core';
import type { HttpError, HttpInterceptor, HttpRequest, HttpResponse } from 'sarvo_http';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { HttpInspector } from './HttpInspector.ts';

/** Either of them lets testers look at the traffic. */
const flagKeys = ['us_90144_http_inspector', 'tiro.enable_workflow_diagnostic_logs'] as const;

/** Records the traffic only while a feature flag is known to allow it. */
export class FFInterceptor implements HttpInterceptor {
  readonly #inspector: HttpInspector;
  readonly #flags: IFeatureFlagRepository;
  #isEnabled = false;

  constructor(inspector: HttpInspector, flags: IFeatureFlagRepository) {
    this.#inspector = inspector;
    this.#flags = flags;
    flags.changes.subscribe(() => void this.#readFlags());
  }

  onRequest(request: HttpRequest): HttpRequest {
    // The copy from the inspector must travel on, for its id ties the reply to the exchange.
    return this.#isEnabled ? this.#inspector.recordRequest(request) : request;
  }

  onResponse(response: HttpResponse): HttpResponse {
    if (this.#isEnabled) this.#inspector.recordReply(response);
    return response;
  }

  onError(error: HttpError): HttpError {
    if (this.#isEnabled) this.#inspector.recordError(error);
    return error;
  }

  async #readFlags(): Promise<void> {
    const answers = await Promise.all(flagKeys.map((key) => this.#flags.hasFeatureFlag(key)));
    // One yes is enough, and an answer without a value counts as no. When both are off, what was
    // recorded before goes too.
    this.#isEnabled = answers.some((answer) => answer.unwrapOr(false));
    if (!this.#isEnabled) this.#inspector.clear();
  }
}
export const FFInterceptorToken = token<FFInterceptor>('FFInterceptor');
