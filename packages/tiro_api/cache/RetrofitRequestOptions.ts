import { withCacheOptions } from './CacheOptions.ts';

/** How a single call uses the cache: `userWidgetsGet(RetrofitRequestOptions.cacheStoreForce())`. */
export const RetrofitRequestOptions = {
  /** The first reply answers all later calls, for a day at most. */
  cacheStoreForce: () => withCacheOptions({ extra: {} }, { policy: 'cacheStoreForce' }),
  /** Always asks the back-end, and keeps the reply for when it can't be reached. */
  refresh: () => withCacheOptions({ extra: {} }, { policy: 'refresh', forceSave: true }),
};
