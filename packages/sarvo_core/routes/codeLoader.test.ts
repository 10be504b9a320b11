import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LateCode } from '../errors/isMissingCode.ts';
import { fetchAhead, keepAskingForCode } from './codeLoader.web.ts';

type Load = (files: readonly string[]) => Promise<void>;

const runtime = globalThis as { __loadBundleAsync?: Load | undefined };
const load = vi.fn<Load>();
const fetched = vi.fn(async (_file: string, _options: RequestInit) => new Response(''));
const importFrom = (...files: string[]) => runtime.__loadBundleAsync?.(files) ?? Promise.reject();

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', fetched.mockClear());
  runtime.__loadBundleAsync = load.mockReset().mockResolvedValue();
  keepAskingForCode();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  runtime.__loadBundleAsync = undefined;
});

test('code that does not come is asked for twice more before its page says so', async () => {
  load.mockRejectedValueOnce('lost').mockRejectedValueOnce('lost');
  const arrival = importFrom('a');
  await vi.runAllTimersAsync();
  await arrival;

  load.mockClear().mockRejectedValue('offline');
  const failure = expect(importFrom('a')).rejects.toBe('offline');
  await vi.runAllTimersAsync();
  await failure;
  expect(load).toHaveBeenCalledTimes(3);
});

test('what nobody has asked for yet comes file by file, and makes room for what is tapped', async () => {
  fetched.mockImplementationOnce(
    (_, { signal }) => new Promise((_, reject) => signal?.addEventListener('abort', reject)),
  );
  const tapped = Promise.withResolvers<void>();
  let ahead: Promise<void> | undefined;
  fetchAhead(() => {
    ahead = importFrom('loan', 'contract');
  });
  await vi.advanceTimersByTimeAsync(5000);
  expect(fetched).toHaveBeenCalledOnce();

  load.mockReturnValueOnce(tapped.promise);
  void importFrom('inbox');
  await vi.advanceTimersByTimeAsync(5000);
  expect(load.mock.calls).toEqual([[['inbox']]]);
  expect(fetched).toHaveBeenCalledOnce();

  tapped.resolve();
  await vi.advanceTimersByTimeAsync(5000);
  await ahead;
  expect(fetched.mock.calls.map(([file]) => file)).toEqual(['loan', 'loan', 'contract']);
  expect(load).toHaveBeenLastCalledWith(['loan', 'contract']);
});

test('a file whose connection hangs is asked for over another one, and given up after a minute', async () => {
  const ready = new Set(['kit']);
  const isReady = (files: readonly string[]) => files.every((file) => ready.has(file));
  runtime.__loadBundleAsync = Object.assign(load.mockReturnValue(new Promise(() => {})), { isReady });
  keepAskingForCode();
  const script = { src: '', onload: () => {}, remove: () => {} };
  const append = () => {
    ready.add(script.src);
    script.onload();
  };
  vi.stubGlobal('document', { createElement: () => script, head: { append: () => setTimeout(append) } });
  const arrival = importFrom('screen', 'kit');
  await vi.advanceTimersByTimeAsync(16_000);
  await arrival;
  expect(fetched.mock.calls.map(([file]) => file)).toEqual(['screen']);

  fetched.mockRejectedValueOnce(new DOMException('', 'TimeoutError'));
  const failure = expect(importFrom('other')).rejects.toBeInstanceOf(LateCode);
  await vi.advanceTimersByTimeAsync(16_000);
  await failure;
});
