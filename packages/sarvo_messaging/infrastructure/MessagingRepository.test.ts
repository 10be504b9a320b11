import { MessagingApi } from 'mobilecommonapi';
import { NEVER, ReplaySubject, Subject } from 'rxjs';
import { testClient } from 'sarvo_http/testing';
import type { CurrentUser } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MessagingRepository } from './MessagingRepository.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function open({ token = 'tökén', isEncoded = false, refusals = 0 } = {}) {
  const calls: unknown[] = [];
  const { client } = testClient(({ path, body }) => {
    calls.push([path.split('/').at(-1), body?.kind === 'json' && body.value]);
    return { status: refusals-- > 0 ? 500 : 204 };
  });
  const users = new ReplaySubject<CurrentUser | undefined>(1);
  const resumed = new Subject<void>();
  const stored = new Map<string, unknown>();
  const clearNotifications = vi.fn(async () => {});
  const repository = new MessagingRepository({
    device: {
      received: NEVER,
      tapped: NEVER,
      tokenChanged: NEVER,
      getToken: async () => token,
      allowNotifications: async () => {},
      clearNotifications,
    },
    api: MessagingApi.over(client),
    identity: { streamIdentity: () => users },
    storage: {
      get: async (key) => (stored.get(key) ?? null) as never,
      insert: async (key, value) => void stored.set(key, value),
    },
    platform: { getDeviceId: async () => 'phone-1' },
    permissions: { getStatus: async () => 'permanentlyDenied' },
    flags: { isEnabledCached: () => isEncoded },
    logger: recordingLogger(),
    resumed,
  });
  void repository.start();
  const wait = (seconds = 0) => vi.advanceTimersByTimeAsync(seconds * 1000);
  return { repository, calls, users, resumed, clearNotifications, wait };
}

const registration = [
  'messaging-token',
  { deviceMessagingToken: 'tökén', encoded: false, deviceId: 'phone-1' },
];

test('a device is registered once for each customer, and the next one sees no notification of the last', async () => {
  const { calls, users, resumed, clearNotifications, wait } = open();
  users.next({ id: 'a', signOnState: 'client' });
  await wait();
  resumed.next();
  await wait();
  expect(calls).toEqual([registration]);
  expect(clearNotifications).not.toHaveBeenCalled();
  users.next({ id: 'b', signOnState: 'client' });
  await wait();
  expect(calls).toEqual([registration, registration]);
  expect(clearNotifications).toHaveBeenCalledOnce();
});

test('a registration that fails is tried three times, and again when the customer comes back', async () => {
  const { calls, users, resumed, wait } = open({ refusals: 3 });
  users.next({ id: 'a' });
  await wait(60);
  expect(calls).toHaveLength(3);
  resumed.next();
  await wait();
  expect(calls).toHaveLength(4);
});

test('a device without an address is neither registered nor removed', async () => {
  const { repository, calls, users, wait } = open({ token: '' });
  users.next({ id: 'a' });
  await wait();
  await repository.remove();
  expect(calls).toEqual([]);
});

test('a removal names the token as it was registered, and failing it disturbs nobody', async () => {
  const { repository, calls } = open({ isEncoded: true, refusals: 1 });
  await repository.remove();
  expect(calls).toEqual([['delete', { deviceMessagingToken: '74c3b66bc3a96e', encoded: true }]]);
});

test('a message that the customer is not shown is reported as such', async () => {
  const { repository, calls } = open();
  await repository.reportDelivery('m1');
  expect(calls).toEqual([['push-notification-status', { messageId: 'm1', status: 'error' }]]);
});
