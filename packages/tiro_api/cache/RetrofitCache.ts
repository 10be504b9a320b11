import { token } from 'sarvo_core';
import { type HttpClient, type HttpInterceptor, requestUrl } from 'sarvo_http';
import { CacheInterceptor } from './CacheInterceptor.ts';
import type { CacheOptions } from './CacheOptions.ts';
import { MemoryCacheStore } from './MemoryCacheStore.ts';
import { RetrofitCacheInterceptor } from './RetrofitCacheInterceptor.ts';

const oneDay = 24 * 60 * 60 * 1000;

/** Replies kept in memory, for one customer. */
export class RetrofitCache {
  #store = new MemoryCacheStore();

  /** They go before all others of the client's chain. */
  interceptorsFor(client: HttpClient): readonly HttpInterceptor[] {
    return [new CacheInterceptor(() => this.#options), new RetrofitCacheInterceptor(client)];
  }

  /**
   * Forgets everything. To be called whenever the customer changes.
   * Replies still on their way go to the old store, which nobody reads any more.
   */
  clear(): void {
    this.#store.clear();
    this.#store = new MemoryCacheStore();
  }

  get #options(): CacheOptions {
    return {
      policy: 'cacheStoreNo',
      exceptStatuses: [401, 403],
      keyBuilder: requestUrl,
      keepFor: oneDay,
      store: this.#store,
      forceSave: false,
      preCache: false,
    };
  }
}
export const RetrofitCacheToken = token<RetrofitCache>('RetrofitCache');
