/*
 * Runs the two cache interceptors against a fake back-end under a fake clock. The back-end puts a
 * running number in each body, so the number that a test reads tells which answer it got: a
 * repeated number came from the cache. Tests change `state` along the way to make the back-end
 * slow, failing or unreachable.
 */
import { HttpError, type HttpRequest, type HttpResponse } from 'sarvo_http';
import { testClient, testRequest } from 'sarvo_http/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type RequestCacheOptions, withCacheOptions } from './CacheOptions.ts';
import { RetrofitCache } from './RetrofitCache.ts';

const day = 24 * 60 * 60 * 1000;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** The back-end counts its answers; `state.status` 0 breaks the connection. */
function setUp(headers: Readonly<Record<string, string>> = {}) {
  const state = { status: 200, delay: 0 };
  let count = 0;
  const { client, backEnd, use } = testClient(async (request) => {
    // Read when the request arrives, so a later change of `state` doesn't touch requests already
    // under way.
    const { status, delay } = state;
    await new Promise((resolve, reject) => {
      setTimeout(resolve, delay);
      const { signal } = request;
      // Passes the abort reason on as the cause, without which the cache could not tell a delay
      // from a caller's cancel.
      signal?.addEventListener('abort', () =>
        reject(new HttpError('cancel', request, { cause: signal.reason })),
      );
    });
    // Thrown before the count goes up, so a broken connection uses no number.
    if (status === 0) throw new HttpError('connection', request);
    return { status, headers, body: { count: ++count } };
  });
  const cache = new RetrofitCache();
  use(...cache.interceptorsFor(client));
  const get = async (options?: RequestCacheOptions, request: Partial<HttpRequest> = {}) => {
    const sent = testRequest(request);
    const reply = client.send(options ? withCacheOptions(sent, options) : sent);
    // Keeps an early failure from being reported as unhandled while the clock moves; awaiting
    // `reply` below still throws it to the test.
    reply.catch(() => {});
    // Longer than the slowest delay used here, 3000, even with a read-ahead. It also makes kept
    // replies five seconds older with each call.
    await vi.advanceTimersByTimeAsync(5000);
    return read(await reply);
  };
  return { state, backEnd, cache, get, client };
}

const read = ({ body }: HttpResponse) => (body as { count: number }).count;
const saving = { policy: 'refresh', forceSave: true } as const;

test('nothing is kept unless a request asks for it', async () => {
  const { get, state } = setUp({ etag: '"1"' });
  // The etag would allow keeping this reply, but the default policy is `cacheStoreNo`, so the
  // second call has nothing to fall back on.
  expect(await get()).toBe(1);
  state.status = 0;
  await expect(get()).rejects.toMatchObject({ kind: 'connection' });
});

test('cacheStoreForce answers from the first reply for a day, each address apart', async () => {
  const { get, backEnd } = setUp();
  const force = { policy: 'cacheStoreForce' } as const;
  expect([await get(force), await get(force)]).toEqual([1, 1]);
  expect(await get(force, { query: [['page', '2']] })).toBe(2);
  expect(backEnd).toHaveBeenCalledTimes(2);
  vi.setSystemTime(Date.now() + day);
  // The first reply has reached the end of its day, so the back-end is asked again. Number 2 went
  // to the other page, which makes this one 3.
  expect(await get(force)).toBe(3);
});

test('a kept reply is checked with the back-end, and stands in when that fails', async () => {
  const { get, state, backEnd } = setUp({ etag: '"1"', 'last-modified': 'Mon, 01 Jun 2026 00:00:00 GMT' });
  await get(saving);
  state.status = 304;
  expect(await get()).toBe(1);
  // The second call chose no policy, yet both validators went out, because a kept reply was found.
  expect(backEnd.mock.lastCall?.[0].headers).toEqual({
    'if-none-match': '"1"',
    'if-modified-since': 'Mon, 01 Jun 2026 00:00:00 GMT',
  });
  state.status = 0;
  expect(await get()).toBe(1);
});

test.each([401, 403])('a %s reaches the caller although a reply is kept', async (status) => {
  const { get, state } = setUp();
  // The back-end sends no cache headers here, so the reply is kept only because of `forceSave`.
  await get(saving);
  state.status = status;
  await expect(get()).rejects.toMatchObject({ status });
});

test('writes are neither kept nor answered from the cache', async () => {
  const { get, backEnd } = setUp();
  const force = { policy: 'cacheStoreForce' } as const;
  await get(force, { method: 'POST' });
  await get(force, { method: 'POST' });
  expect(backEnd).toHaveBeenCalledTimes(2);
});

// The first call moves the clock by five seconds: a reply with max-age=60 is then still fresh, one
// with max-age=1 is stale. With no-cache the reply is kept but counts as stale at once, and with
// no-store it isn't kept at all, despite the etag.
test.each<[cacheControl: string, secondAnswer: number]>([
  ['max-age=60', 1],
  ['max-age=1', 2],
  ['no-cache', 2],
  ['no-store', 2],
])('cacheFirst keeps to "%s"', async (cacheControl, secondAnswer) => {
  const { get } = setUp({ etag: '"1"', 'cache-control': cacheControl });
  await get({ policy: 'cacheFirst' });
  expect(await get({ policy: 'cacheFirst' })).toBe(secondAnswer);
});

test('the next customer gets nothing of the last one, not even from a reply still on its way', async () => {
  const { get, client, cache, state } = setUp();
  const force = { policy: 'cacheStoreForce' } as const;
  await get(force);
  state.delay = 1000;
  const late = client.send(withCacheOptions(testRequest({ path: '/tiles' }), force));
  // The late request carries the old store in its options, so its reply, number 2, lands there and
  // is not found later. The two calls at the end therefore get 3 and 4.
  cache.clear();
  await vi.advanceTimersByTimeAsync(1000);
  await late;
  expect([await get(force), await get(force, { path: '/tiles' })]).toEqual([3, 4]);
});

test('a call that fails after a change of the customer is not answered with what the last one got', async () => {
  const { get, client, cache, state } = setUp();
  await get(saving);
  Object.assign(state, { status: 0, delay: 1000 });
  const late = client.send(testRequest());
  // The late request will look in the old store when it fails, so replacing the store is not
  // enough: it has to be emptied as well.
  cache.clear();
  // Attached before the clock moves, so that the rejection already has a handler when it comes.
  const failure = expect(late).rejects.toMatchObject({ kind: 'connection' });
  await vi.advanceTimersByTimeAsync(1000);
  await failure;
});

test('a kept reply takes the place of a slow one, which is kept for the next time', async () => {
  const { get, client, state } = setUp();
  await get(saving);
  state.delay = 3000;
  const slow = client.send(withCacheOptions(testRequest(), { policy: 'cacheOnDelay' }));
  await vi.advanceTimersByTimeAsync(2000);
  expect(read(await slow)).toBe(1);
  // The replacement left at 2000 and needs 3000 of its own. The request that was called off never
  // reached the count, so this reply is number 2.
  await vi.advanceTimersByTimeAsync(3000);
  state.status = 0;
  expect(await get()).toBe(2);
});

test('without a kept reply a slow request is waited for', async () => {
  const { get, state } = setUp();
  state.delay = 3000;
  expect(await get({ policy: 'cacheOnDelay' })).toBe(1);
});

test('the next page is there before it is asked for', async () => {
  const { get, state } = setUp();
  await get({ policy: 'requestFirst', preCache: true }, { query: [['page', '1']] });
  state.status = 0;
  // Page 1 took number 1 and the read-ahead number 2, which now answers although the connection is
  // broken.
  expect(await get(undefined, { query: [['page', '2']] })).toBe(2);
});
