/*
 * Runs the interceptor on a test client with scripted answers and a clock that the tests move by
 * hand. As the random number is fixed at 0.5, the pause before a repeat is known to the
 * millisecond.
 */
import { HttpError, type HttpRequest } from 'sarvo_http';
import { testClient, testRequest } from 'sarvo_http/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RetryInterceptor } from './RetryInterceptor.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Answers are used up in order, and 200 follows when none are left. A 0 stands for a connection
 * that broke before any reply.
 */
function setUp(statuses: readonly number[], isOnline = true) {
  const answers = [...statuses];
  const { client, backEnd, use } = testClient((request) => {
    const status = answers.shift() ?? 200;
    if (status === 0) throw new HttpError('connection', request);
    return { status };
  });
  use(new RetryInterceptor(client, { isConnected: async () => isOnline, random: () => 0.5 }));
  return { client, backEnd };
}

test('a failed read is sent once more after a moment, marked as repeated', async () => {
  const { client, backEnd } = setUp([503, 200]);
  const reply = client.send(testRequest());
  // The pause is 100 + floor(0.5 * 400) = 300 ms, so at 299 the back-end has seen one call and at
  // 300 the second.
  await vi.advanceTimersByTimeAsync(299);
  expect(backEnd).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(1);
  expect((await reply).status).toBe(200);
  expect(backEnd.mock.lastCall?.[0].headers).toEqual({ 'x-retryrequestflag': 'true' });
});

test('when the second attempt fails too, the caller gets the first failure', async () => {
  const { client, backEnd } = setUp([503, 500, 200]);
  // The expectation is attached before the clock runs, or the rejection would come while nobody
  // handles it.
  const failure = expect(client.send(testRequest())).rejects.toMatchObject({ status: 503 });
  await vi.runAllTimersAsync();
  await failure;
  // The third answer, 200, stays unused: a second repeat would have reached it and succeeded.
  expect(backEnd).toHaveBeenCalledTimes(2);
});

test.each<[string, number, Partial<HttpRequest>, isOnline?: boolean]>([
  ['a payment that broke off', 0, { method: 'POST' }],
  ['a write that the back-end failed at', 500, { method: 'PUT' }],
  ['a refused read', 404, {}],
  ['the banners', 500, { path: '/banner/dashboard' }],
  ['anything while the device is offline', 0, {}, false],
])('%s is not repeated', async (_, status, request, isOnline) => {
  // The second answer would be a success, so a wrong repeat shows up as a call that doesn't fail.
  const { client, backEnd } = setUp([status, 200], isOnline);
  const failure = expect(client.send(testRequest(request))).rejects.toThrow(HttpError);
  await vi.runAllTimersAsync();
  await failure;
  expect(backEnd).toHaveBeenCalledOnce();
});
