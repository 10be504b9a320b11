/*
 * Decides for each GET whether a kept reply answers at once, is put to the back-end for
 * confirmation, or stands in after a failure. `onRequest` attaches the merged options to the
 * request, and `onResponse` and `onError` read them back from there, so one request keeps its
 * policy, key and store to the end, even when the defaults change meanwhile.
 */
import {
  Answer,
  type HttpError,
  type HttpInterceptor,
  type HttpRequest,
  type HttpResponse,
} from 'sarvo_http';
import { withHeaders } from '../interceptors/withHeaders.ts';
import { fromCached, hasCacheDirectives, isStale, toCached } from './CachedReply.ts';
import {
  type CacheOptions,
  cacheOptionsOf,
  effectiveCacheOptionsOf,
  withCacheOptions,
} from './CacheOptions.ts';
import { delayCancel } from './delayCancel.ts';

/** Keeps replies to reads and answers with them, as each request's policy says. */
export class CacheInterceptor implements HttpInterceptor {
  readonly #defaults: () => CacheOptions;

  constructor(defaults: () => CacheOptions) {
    this.#defaults = defaults;
  }

  onRequest(request: HttpRequest): HttpRequest | Answer {
    if (request.method !== 'GET') return request;
    // The request's own choices win. The defaults are asked for each time because
    // `RetrofitCache.clear` replaces the store.
    const options = { ...this.#defaults(), ...cacheOptionsOf(request) };
    const sent = withCacheOptions(request, options);
    const kept = options.policy === 'refresh' ? undefined : find(options, request);
    if (kept === undefined) return sent;
    const { policy } = options;
    if (policy === 'cacheStoreForce' || (policy === 'cacheFirst' && !isStale(kept))) {
      return new Answer(fromCached(kept, sent));
    }
    // Stale `cacheFirst` replies get here, and so do the other policies, `cacheStoreNo` included.
    // If the back-end then says 304, `onError` puts the kept reply in its place.
    const { etag, 'last-modified': lastModified } = kept.headers;
    return withHeaders(sent, {
      ...(etag && { 'if-none-match': etag }),
      ...(lastModified && { 'if-modified-since': lastModified }),
    });
  }

  onResponse(response: HttpResponse): HttpResponse {
    const options = effectiveCacheOptionsOf(response.request);
    if (options && response.status === 200 && isKept(options, response)) {
      options.store.set(options.keyBuilder(response.request), toCached(response, options.keepFor));
    }
    return response;
  }

  onError(error: HttpError): HttpError | Answer {
    const { kind, cause, request, status } = error;
    const options = effectiveCacheOptionsOf(request);
    // A request that the caller cancelled stays cancelled; only the cancel with the `delayCancel`
    // cause may be answered from the cache.
    if (options === undefined || (kind === 'cancel' && cause !== delayCancel)) return error;
    // A failure without a status counts as 0. With the list [401, 403], a lost connection is
    // therefore replaced and a 401 is not.
    const isReplaced =
      status === 304 || (options.exceptStatuses && !options.exceptStatuses.includes(status ?? 0));
    const kept = isReplaced ? find(options, request) : undefined;
    return kept ? new Answer(fromCached(kept, request)) : error;
  }
}

function find({ store, keyBuilder }: CacheOptions, request: HttpRequest) {
  return store.get(keyBuilder(request));
}

function isKept({ policy, forceSave }: CacheOptions, response: HttpResponse): boolean {
  switch (policy) {
    case 'cacheStoreNo':
      return false;
    case 'cacheStoreForce':
      return true;
    case 'refresh':
    case 'requestFirst':
      return forceSave || hasCacheDirectives(response);
    // `cacheFirst` and `cacheOnDelay` end up here, where `forceSave` has no effect.
    default:
      return hasCacheDirectives(response);
  }
}
