import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchTransport } from './fetchTransport.ts';
import type { HttpErrorKind } from './HttpError.ts';
import type { HttpRequest } from './HttpRequest.ts';
import { testRequest } from './testing/testClient.ts';

const second = 1000;
const timeouts = { connect: 20 * second, send: 100 * second, receive: 25 * second };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Sends to a back-end whose reply begins and then grows by a letter after each of these waits. */
function send(waits: readonly number[], request: Partial<HttpRequest> = {}) {
  const [untilReply = 0, ...untilParts] = waits;
  vi.stubGlobal('fetch', async (_: string, { signal }: { signal: AbortSignal }) => {
    const wait = (milliseconds: number) =>
      new Promise<void>((resolve, reject) => {
        setTimeout(resolve, milliseconds);
        signal.addEventListener('abort', () => reject(signal.reason));
      });
    await wait(untilReply);
    const body = new ReadableStream<Uint8Array>({
      async pull(controller) {
        const next = untilParts.shift();
        if (next === undefined) return controller.close();
        await wait(next);
        controller.enqueue(new Uint8Array([65]));
      },
    });
    return new Response(body);
  });
  return fetchTransport()(testRequest({ timeouts, ...request }));
}

const upload = {
  method: 'POST',
  body: { kind: 'bytes', bytes: new Uint8Array(100_000), contentType: '' },
} as const;

test.each<[HttpErrorKind, after: number, waits: number[], request?: Partial<HttpRequest>]>([
  ['connectTimeout', 25 * second, [60 * second]],
  ['connectTimeout', 25 * second, [60 * second], { method: 'POST', body: { kind: 'json', value: {} } }],
  ['sendTimeout', 125 * second, [200 * second], upload],
  ['receiveTimeout', 35 * second, [10 * second, 60 * second]],
])('%s after %i ms', async (kind, after, waits, request) => {
  const failed = vi.fn();
  send(waits, request).catch((error) => failed(error.kind));
  await vi.advanceTimersByTimeAsync(after - 1);
  expect(failed).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(failed).toHaveBeenCalledWith(kind);
});

test('a download may take any time as long as parts of it arrive', async () => {
  const reply = send(
    [20, 20, 20, 20].map((seconds) => seconds * second),
    { responseType: 'bytes' },
  );
  await vi.advanceTimersByTimeAsync(80 * second);
  expect((await reply).body).toEqual(new TextEncoder().encode('AAA'));
});
