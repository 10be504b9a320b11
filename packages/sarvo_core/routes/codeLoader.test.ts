/*
 * Checks how the web loader repeats, watches and fetches ahead the files of an import, with the
 * bundler, the network, the page and the clock replaced. An import goes through the wrapper that
 * keepAskingForCode puts around load; the loader's own requests for files reach fetched, and a
 * script added to the page marks its file as ready. The seconds in the tests follow from the
 * loader's pauses and limits. Its state lives in the module and passes from test to test, except
 * where one imports a fresh copy.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LateCode } from '../errors/isMissingCode.ts';
import { fetchAhead, isCodeComing, keepAskingForCode } from './codeLoader.web.ts';

type Load = (files: readonly string[]) => Promise<void>;

const runtime = globalThis as { __loadBundleAsync?: Load | undefined };
const load = vi.fn<Load>();
const fetched = vi.fn(async (_file: string, _options: RequestInit) => new Response(''));
let isNetworkThere = true;
/**
 * A request for "/" is the loader asking whether the host answers at all. It is kept out of
 * fetched, which counts files.
 */
const answer = async (file: string, options: RequestInit) => {
  if (file !== '/') return fetched(file, options);
  return isNetworkThere ? new Response('') : Promise.reject('offline');
};
/** Files that have run. The bundler's own requests are `load`'s. */
const ready = new Set<string>();
const isReady = (files: readonly string[]) => files.every((file) => ready.has(file));
const head = {
  append: (script: HTMLScriptElement) => {
    ready.add(script.src);
    // Runs on the fake clock, so a test has to advance time before the loader hears that the
    // script has run.
    setTimeout(() => script.onload?.({} as Event));
  },
};
const importFrom = (...files: string[]) => runtime.__loadBundleAsync?.(files) ?? Promise.reject();

beforeEach(() => {
  vi.useFakeTimers();
  isNetworkThere = true;
  fetched.mockClear();
  vi.stubGlobal('fetch', answer);
  vi.stubGlobal('document', { head, createElement: () => ({ remove() {} }) });
  ready.clear();
  // The bare mock is put back for each test, so that one wrapper stands around it and not a
  // wrapper around another.
  runtime.__loadBundleAsync = Object.assign(load.mockReset().mockResolvedValue(), { isReady });
  keepAskingForCode();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  runtime.__loadBundleAsync = undefined;
});

test('code that does not come is asked for twice more before its page says so', async () => {
  load.mockRejectedValueOnce('lost').mockRejectedValueOnce('lost');
  const arrival = importFrom('a');
  await vi.runAllTimersAsync();
  await arrival;

  load.mockClear().mockRejectedValue('offline');
  // Attached before the clock runs, or the rejection would come while nobody handles it.
  const failure = expect(importFrom('a')).rejects.toBe('offline');
  await vi.runAllTimersAsync();
  await failure;
  expect(load).toHaveBeenCalledTimes(3);
});

test('what the browser has kept comes without a request more, unless it was a page in place of code', async () => {
  await importFrom('a');
  expect(fetched).not.toHaveBeenCalled();

  load.mockRejectedValueOnce('did not finish registering');
  const arrival = importFrom('a');
  await vi.runAllTimersAsync();
  await arrival;
  expect(fetched.mock.calls.map(([, { cache }]) => cache)).toEqual(['reload']);
});

test('what nobody has asked for yet comes file by file, and makes room for what is tapped', async () => {
  // Hangs until it is aborted, so only the tap on another file can end it.
  fetched.mockImplementationOnce(
    (_, { signal }) => new Promise((_, reject) => signal?.addEventListener('abort', reject)),
  );
  const tapped = Promise.withResolvers<void>();
  let ahead: Promise<void> | undefined;
  // The import has to start inside the callback, as the loader treats imports as early ones only
  // during that call.
  fetchAhead(() => {
    ahead = importFrom('loan', 'contract');
  });
  await vi.advanceTimersByTimeAsync(5000);
  expect(fetched).toHaveBeenCalledOnce();

  load.mockReturnValueOnce(tapped.promise);
  void importFrom('inbox');
  // Less than the 5 seconds after which the loader would fetch inbox itself, so fetched still
  // tells of early files alone.
  await vi.advanceTimersByTimeAsync(4000);
  expect(load.mock.calls).toEqual([[['inbox']]]);

  tapped.resolve();
  await vi.advanceTimersByTimeAsync(5000);
  await ahead;
  // The tap stopped loan before it had come, so it is asked for again, and contract waits its
  // turn.
  expect(fetched.mock.calls.map(([file]) => file)).toEqual(['loan', 'loan', 'contract']);
  expect(load).toHaveBeenLastCalledWith(['loan', 'contract']);
});

test('where the browser keeps nothing, only the first file comes twice', async () => {
  // The loader remembers for good that there is no cache, which would change the tests after this
  // one if they shared its module.
  vi.resetModules();
  const { fetchAhead: fetchLater, keepAskingForCode: startAnew } = await import('./codeLoader.web.ts');
  runtime.__loadBundleAsync = load;
  startAnew();
  // More bytes transferred than the body holds means that the file came over the network: 1300
  // against 1000.
  const sizes = { initiatorType: 'script', transferSize: 1300, encodedBodySize: 1000 };
  vi.spyOn(performance, 'getEntriesByType').mockReturnValue([
    { name: 'https://a.test/a', ...sizes },
  ] as never);
  for (const file of ['/a', '/b']) {
    fetchLater(() => void importFrom(file));
    await vi.advanceTimersByTimeAsync(5000);
  }
  expect(fetched.mock.calls.map(([file]) => file)).toEqual(['/a']);
  expect(load).toHaveBeenLastCalledWith(['/b']);
});

/** A file of which pieces come as the test says. The bundler's own request for it never ends. */
function openFile() {
  load.mockReturnValue(new Promise(() => {}));
  const pieces = new TransformStream<Uint8Array, Uint8Array>();
  const writer = pieces.writable.getWriter();
  // Not awaited, as a write can stay open until somebody reads.
  void writer.write(new Uint8Array(1));
  fetched.mockImplementationOnce(async (_, { signal }) => {
    signal?.addEventListener('abort', () => void writer.abort().catch(() => {}));
    return new Response(pieces.readable);
  });
  return writer;
}

test('a slow file is waited for as long as it comes, by all who need it', async () => {
  const kit = openFile();
  const arrivals = Promise.all([importFrom('kit'), importFrom('kit', 'screen')]);
  // A piece every 5 seconds sets the silence back to 0, and it reaches 4 before the next: just
  // under the 5 from which code no longer counts as coming.
  for (let seconds = 0; seconds < 100; seconds += 5) {
    await vi.advanceTimersByTimeAsync(5000);
    expect(isCodeComing()).toBe(true);
    void kit.write(new Uint8Array(1));
  }
  expect(isReady(['kit'])).toBe(false);
  void kit.close();
  await vi.advanceTimersByTimeAsync(100);
  await arrivals;
  expect(fetched.mock.calls.map(([file]) => file)).toEqual(['kit', 'screen']);
});

test('a file whose connection hangs is asked for over another one, and the first to come stops the other', async () => {
  openFile();
  const arrival = importFrom('screen');
  // The file is watched from second 5, and 10 seconds of silence end at 15. The check of the
  // network takes 2 more, so the second request goes out at about 17.
  await vi.advanceTimersByTimeAsync(14_000);
  expect(fetched).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(4000);
  await arrival;
  // Both signals are aborted, as the clean-up after an arrival aborts each request, the finished
  // one too.
  expect(fetched.mock.calls.map(([, { cache, signal }]) => [cache, signal?.aborted])).toEqual([
    [undefined, true],
    ['reload', true],
  ]);
});

test('in a break of the whole network, a file keeps what has come of it so far', async () => {
  const screen = openFile();
  const arrival = importFrom('screen');
  isNetworkThere = false;
  await vi.advanceTimersByTimeAsync(20_000);
  isNetworkThere = true;
  // The host answers a moment before the file goes on.
  await vi.advanceTimersByTimeAsync(6000);
  // The second check starts at about second 25 and compares the pieces 2 seconds later. This one
  // comes at 26, so the file does not count as silent and is not asked for again.
  void screen.write(new Uint8Array(1));
  await vi.advanceTimersByTimeAsync(2000);
  void screen.close();
  await vi.advanceTimersByTimeAsync(100);
  await arrival;
  expect(fetched).toHaveBeenCalledOnce();
});

test('whoever waits for what hangs reads so after a while, and gets it all the same', async () => {
  // The first request and four repeats hang. The import gives up at the fourth silence, but the
  // delivery goes on, and its sixth request gets the default answer, which comes at once.
  for (let request = 0; request < 5; request++) openFile();
  const failure = importFrom('screen').catch((error: unknown) => error);
  await vi.advanceTimersByTimeAsync(63_000);
  const error = await failure;
  expect(error).toBeInstanceOf(LateCode);
  expect(isReady(['screen'])).toBe(false);
  expect(isCodeComing()).toBe(false);
  await vi.advanceTimersByTimeAsync(20_000);
  await (error as LateCode).arrival;
  expect(isReady(['screen'])).toBe(true);
});
