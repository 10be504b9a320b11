import { LateCode } from '../errors/isMissingCode.ts';
import { noteFailure } from './lostConnection.ts';

/** The bundler's: it brings the files that an import needs. While the app is developed, that is one. */
interface LoadFiles {
  (files: string | readonly string[]): Promise<void>;
  readonly isReady?: (files: readonly string[]) => boolean;
}

/** Milliseconds until what did not come is asked for again. */
const pauses = [500, 1500];
/** Milliseconds until a file whose connection seems to hang is asked for over another one, and then given up. */
const patience = 15_000;
const longestFetch = 45_000;
/** Milliseconds that the customer has asked for nothing, before something comes that they may want next. */
const quiet = 1000;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const wanted = new Set<object>();
let lastWanted = 0;
let isAhead = false;
let fetching: { readonly file: string; readonly stop: () => void } | undefined;
let fetched: Promise<unknown> = Promise.resolve();

/** From now on, code is asked for again before an import fails, as data is. */
export function keepAskingForCode(): void {
  const runtime = globalThis as Record<string, unknown>;
  const name = `${runtime.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`;
  const load = runtime[name] as LoadFiles | undefined;
  if (load === undefined) return;
  const askAgain = (files: string | readonly string[]) =>
    isAhead && typeof files !== 'string' ? loadAhead(load, files) : loadWanted(load, files);
  runtime[name] = Object.assign(askAgain, load);
}

/**
 * Brings code that nobody has asked for yet. It never holds up what is tapped: its files come one by one, as long as
 * nothing else does. `load` imports at once, not later.
 */
export function fetchAhead(load: () => unknown): void {
  isAhead = true;
  try {
    load();
  } finally {
    isAhead = false;
  }
}

async function loadWanted(load: LoadFiles, files: string | readonly string[]): Promise<void> {
  const own = {};
  wanted.add(own);
  if (fetching && !files.includes(fetching.file)) fetching.stop();
  try {
    for (const pause of pauses) {
      try {
        return await loadOrAskAnew(load, files);
      } catch (error) {
        if (error instanceof LateCode) throw error;
        await wait(pause);
      }
    }
    return await loadOrAskAnew(load, files);
  } finally {
    wanted.delete(own);
    lastWanted = Date.now();
  }
}

/** The bundler waits for its own request for ever, and for the same one whoever asks again. */
async function loadOrAskAnew(load: LoadFiles, files: string | readonly string[]): Promise<void> {
  const arrival = load(files);
  if (typeof files === 'string') return arrival;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const hangs = new Promise<true>((resolve) => {
    timer = setTimeout(() => resolve(true), patience);
  });
  if (!(await Promise.race([arrival, hangs]).finally(() => clearTimeout(timer)))) return;
  const askAnew = async () => {
    const signal = AbortSignal.timeout(longestFetch);
    for (const file of files) if (!load.isReady?.([file])) await bring(file, signal).catch(() => {});
    if (load.isReady?.(files)) return;
    noteFailure(true);
    throw new LateCode(arrival, false);
  };
  await Promise.race([arrival, askAnew()]);
}

async function bring(file: string, signal: AbortSignal): Promise<void> {
  // Otherwise the browser waits for the request before.
  const reply = await fetch(file, { cache: 'reload', signal });
  await reply.arrayBuffer();
  const script = document.createElement('script');
  script.src = file;
  const isRead = new Promise((resolve, reject) => {
    script.onload = resolve;
    script.onerror = reject;
  });
  document.head.append(script);
  await isRead;
  script.remove();
}

async function loadAhead(load: LoadFiles, files: readonly string[]): Promise<void> {
  const arrival = fetched.then(async () => {
    for (const file of files) if (!load.isReady?.([file])) await fetchQuietly(file);
  });
  fetched = arrival.catch(() => {});
  await arrival;
  // The browser has kept them.
  await load(files);
}

async function fetchQuietly(file: string): Promise<void> {
  for (;;) {
    while (wanted.size > 0 || Date.now() < lastWanted + quiet) await wait(200);
    const controller = new AbortController();
    fetching = { file, stop: () => controller.abort() };
    const timer = setTimeout(() => controller.abort(), longestFetch);
    try {
      await (await fetch(file, { priority: 'low', signal: controller.signal })).arrayBuffer();
      return;
    } catch (error) {
      if (!controller.signal.aborted) throw error;
    } finally {
      clearTimeout(timer);
      fetching = undefined;
    }
  }
}
