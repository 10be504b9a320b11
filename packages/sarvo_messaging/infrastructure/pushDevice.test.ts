/*
 * Plays a back-end that fails in several ways, and checks that the browser's device connects again
 * each time and loses no complete line. Fake timers stand for the waits between attempts.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { openPushDevice } from './pushDevice.web.ts';

// Otherwise the fake clock and the stubbed fetch would stay for later tests.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** What a connection brings before it ends. */
const lines = (...texts: readonly string[]) => new Response(texts.join(''));

test('a browser hears on, whether it is refused, cut off or given another address', async () => {
  vi.useFakeTimers();
  const forEver = new Response(new ReadableStream());
  // The refusal and the cut-off cost 2 seconds each, as the first message resets the count. The
  // third connection stays open until renewToken replaces it, which brings the fourth.
  const replies = [
    new Response('', { status: 503 }),
    lines('{"id":"1"}\n\r\n\n{"i', 'd":"2"}\n'),
    forEver,
    lines('{"id":"3"}\n'),
  ];
  const addresses: string[] = [];
  vi.stubGlobal('fetch', async (_: string, { body }: { readonly body: string }) => {
    addresses.push(JSON.parse(body).deviceMessagingToken);
    return replies.shift() ?? forEver;
  });
  const device = openPushDevice(
    'https://api.test/messages',
    new ReactiveInMemoryStorageProvider(recordingLogger()),
  );
  const heard: string[] = [];
  const listening = device.received.subscribe(({ id }) => heard.push(id));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(heard).toEqual(['1', '2']);
  await device.renewToken();
  await vi.advanceTimersByTimeAsync(0);
  expect(heard).toEqual(['1', '2', '3']);
  expect(new Set(addresses).size).toBe(2);
  listening.unsubscribe();
});
