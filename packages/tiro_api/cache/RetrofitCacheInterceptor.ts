/*
 * Sends extra requests through its own client in two cases: when a `cacheOnDelay` read with a kept
 * reply takes too long, and when a `preCache` read has a page number. It must come after
 * `CacheInterceptor`, which attaches the complete options that are read here. The timer travels in
 * the request's `extra`, where the reply or the error finds it and stops it.
 */
import type { HttpClient, HttpError, HttpInterceptor, HttpRequest, HttpResponse } from 'sarvo_http';
import { withHeaders } from '../interceptors/withHeaders.ts';
import { type CacheOptions, effectiveCacheOptionsOf, withCacheOptions } from './CacheOptions.ts';
import { delayCancel } from './delayCancel.ts';

const slowAfter = 2000;
const timerKey = 'slow_request_timer';

/** Answers slow reads from the cache, and reads ahead. Both send requests that nobody waits for. */
export class RetrofitCacheInterceptor implements HttpInterceptor {
  readonly #client: HttpClient;

  constructor(client: HttpClient) {
    this.#client = client;
  }

  onRequest(request: HttpRequest): HttpRequest {
    const options = effectiveCacheOptionsOf(request);
    // Without a kept reply no timer starts, and a slow request is simply waited for.
    const canAnswer = options?.policy === 'cacheOnDelay' && options.store.get(options.keyBuilder(request));
    if (!canAnswer) return request;
    const controller = new AbortController();
    const timer = setTimeout(() => {
      // The reason becomes the error's cause, by which `CacheInterceptor` knows that it may answer
      // with the kept reply.
      controller.abort(delayCancel);
      this.#sendBehind(request, { ...options, policy: 'refresh', forceSave: true });
    }, slowAfter);
    // Joined, so that the caller can still cancel the request too.
    const signals = request.signal ? [request.signal, controller.signal] : [controller.signal];
    return { ...request, signal: AbortSignal.any(signals), extra: { ...request.extra, [timerKey]: timer } };
  }

  onResponse(response: HttpResponse): HttpResponse {
    const { request } = response;
    stopTimer(request);
    const options = effectiveCacheOptionsOf(request);
    const next = options?.preCache && nextPage(request);
    // Switching `preCache` off ends the reading ahead after one page; otherwise page 2 would fetch
    // page 3, and so on.
    if (next)
      this.#sendBehind(next, { ...options, policy: 'requestFirst', forceSave: true, preCache: false });
    return response;
  }

  onError(error: HttpError): HttpError {
    stopTimer(error.request);
    return error;
  }

  #sendBehind(request: HttpRequest, options: CacheOptions): void {
    // The validators on the copied request belong to the reply kept for it, which may be another
    // page.
    const unchecked = withHeaders(request, { 'if-none-match': undefined, 'if-modified-since': undefined });
    // The old signal has already fired when a slow request is replaced, so it can't be reused. The
    // empty catch prevents an unhandled rejection.
    this.#client.send(withCacheOptions({ ...unchecked, signal: undefined }, options)).catch(() => {});
  }
}

function stopTimer({ extra }: HttpRequest): void {
  clearTimeout(extra[timerKey] as ReturnType<typeof setTimeout> | undefined);
}

function nextPage(request: HttpRequest): HttpRequest | undefined {
  const page = request.query.find(([name, value]) => name === 'page' && /^\d+$/.test(value));
  if (page === undefined) return undefined;
  // Only the matched pair changes: page 9 becomes page 10, and the rest of the query stays as it
  // was.
  const query = request.query.map((pair) =>
    pair === page ? (['page', String(Number(page[1]) + 1)] as const) : pair,
  );
  return { ...request, query };
}
