import type { HttpRequest } from 'sarvo_http';
import type { MemoryCacheStore } from './MemoryCacheStore.ts';

/**
 * - cacheStoreNo: nothing is kept
 * - cacheStoreForce: a kept reply answers; every reply is kept
 * - cacheFirst: a kept reply answers while it is fresh
 * - refresh: the back-end answers, whatever is kept
 * - requestFirst: the back-end answers, or confirms that the kept reply still holds
 * - cacheOnDelay: like requestFirst, but a kept reply answers when the back-end is slow
 */
type CachePolicy =
  'cacheStoreNo' | 'cacheStoreForce' | 'cacheFirst' | 'refresh' | 'requestFirst' | 'cacheOnDelay';

export interface CacheOptions {
  readonly policy: CachePolicy;
  /** Failures with these statuses reach the caller; any other is answered with a kept reply. Without a list all reach it. */
  readonly exceptStatuses?: readonly number[];
  readonly keyBuilder: (request: HttpRequest) => string;
  /** In milliseconds. */
  readonly keepFor?: number;
  readonly store: MemoryCacheStore;
  /** Keeps replies that `refresh` and `requestFirst` would only keep when the back-end allows it. */
  readonly forceSave: boolean;
  /** Asks for the next page as well, so that it is there when the customer scrolls. */
  readonly preCache: boolean;
}

/** What a single request may choose; the rest comes from the client's own options. */
export type RequestCacheOptions = Pick<CacheOptions, 'policy'> & Partial<CacheOptions>;

const extraKey = '@cache_options@';

export function cacheOptionsOf({ extra }: HttpRequest): RequestCacheOptions | undefined {
  return extra[extraKey] as RequestCacheOptions | undefined;
}

/** The options that a request was sent with; none before the cache is in place, nor for writes. */
export function effectiveCacheOptionsOf(request: HttpRequest): CacheOptions | undefined {
  const options = cacheOptionsOf(request);
  return request.method === 'GET' && options?.store ? (options as CacheOptions) : undefined;
}

export function withCacheOptions<R extends Pick<HttpRequest, 'extra'>>(
  request: R,
  options: RequestCacheOptions,
): R {
  return { ...request, extra: { ...request.extra, [extraKey]: options } };
}
