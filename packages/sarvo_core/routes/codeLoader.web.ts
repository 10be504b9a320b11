import { LateCode } from '../errors/isMissingCode.ts';
import { noteFailure } from './lostConnection.ts';

/** The bundler's: it brings the files that an import needs. While the app is developed, that is one. */
interface LoadFiles {
  (files: string | readonly string[]): Promise<void>;
  readonly isReady?: (files: readonly string[]) => boolean;
}

/** Milliseconds until what did not come is asked for again. */
const pauses = [500, 1500];
/** Milliseconds until a file is watched. Most come at once, from the cache: a watch would hold up what is tapped. */
const soon = 5000;
/** Seconds without a piece of any file until one is asked for over another connection. */
const patience = 10;
/** How often that happens until the customer reads that it does not come. */
const mostSilences = 4;
/** Milliseconds that the customer has asked for nothing, before something comes that they may want next. */
const quiet = 1000;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A file on its way into the browser's cache, where the bundler finds it. */
interface Delivery {
  readonly file: string;
  readonly arrival: Promise<void>;
  readonly stop: () => void;
}

const deliveries = new Map<string, Delivery>();
/** Safari has no cache in private windows, and no browser keeps what its host forbids: there, each file came twice. */
let hasCache = true;
/** How many pieces have come of them all. On a slow network, one file waits for another. */
let pieces = 0;
let heard = 0;
/** Seconds since the last of them. */
let silence = 0;
const watches = new Set<{ readonly tell: (times: number) => void; silent: number; times: number }>();
let clock: ReturnType<typeof setInterval> | undefined;

const wanted = new Set<object>();
let lastWanted = 0;
let isAhead = false;
/** What nobody has asked for yet. */
let early: Delivery | undefined;
let fetched: Promise<unknown> = Promise.resolve();

/** From now on, code is asked for again before an import fails, as data is. */
export function keepAskingForCode(): void {
  const runtime = globalThis as Record<string, unknown>;
  const name = `${runtime.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`;
  const load = runtime[name] as LoadFiles | undefined;
  if (load === undefined) return;
  const askAgain = (files: string | readonly string[]) => {
    if (typeof files === 'string') return keepAsking(() => load(files));
    return isAhead ? loadAhead(load, files) : loadWanted(load, files);
  };
  runtime[name] = Object.assign(askAgain, load);
}

/** Whether code is on its way that only takes long. What hangs may begin anew with each request. */
export const isCodeComing = (): boolean => clock !== undefined && silence < patience / 2;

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

async function loadWanted(load: LoadFiles, files: readonly string[]): Promise<void> {
  const own = {};
  wanted.add(own);
  if (early && !files.includes(early.file)) early.stop();
  early = undefined;
  const arrival = keepAsking((cache) => loadOnce(load, files, cache));
  let endSilence = () => {};
  const givingUp = new Promise<never>((_, reject) => {
    endSilence = onSilence((times) => {
      if (times < mostSilences) return;
      noteFailure(true);
      reject(new LateCode(arrival, false));
    });
  });
  try {
    await Promise.race([arrival, givingUp]);
  } finally {
    endSilence();
    wanted.delete(own);
    lastWanted = Date.now();
  }
}

async function keepAsking(ask: (cache: RequestCache) => Promise<void>): Promise<void> {
  let cache: RequestCache = 'default';
  for (const pause of pauses) {
    try {
      return await ask(cache);
    } catch {
      await wait(pause);
    }
    // Some hosts answer with the app's page in place of a file, and let browsers keep that for a year.
    cache = 'reload';
  }
  return ask(cache);
}

async function loadOnce(load: LoadFiles, files: readonly string[], cache: RequestCache): Promise<void> {
  const loadFile = async (file: string) => {
    if (load.isReady?.([file])) return;
    // Where it can't be had, the bundler says so.
    if (cache === 'reload' || deliveries.has(file)) await deliver(file, { cache }).arrival.catch(() => {});
    const arrival = load([file]);
    const isThere = await Promise.race([arrival.then(() => true), wait(soon)]);
    if (isThere || !hasCache) return arrival;
    const delivery = deliver(file, {});
    await Promise.race([
      arrival,
      delivery.arrival.then(
        () => run(load, file),
        () => arrival,
      ),
    ]);
    delivery.stop();
  };
  await Promise.all(files.map(loadFile));
}

/** The bundler waits for its own request for ever. */
async function run(load: LoadFiles, file: string): Promise<void> {
  const script = document.createElement('script');
  script.src = file;
  const end = new Promise((resolve) => {
    script.onload = resolve;
    script.onerror = resolve;
  });
  document.head.append(script);
  await end;
  script.remove();
  if (!load.isReady?.([file])) throw new Error(`${file} did not finish registering its modules`);
}

/** Whether the bundler has got a file from the network, not from the cache. */
function isDownloaded(file: string): boolean {
  const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
  // One before may have brought something else in its place.
  const last = requests.findLast(
    ({ name, initiatorType }) => initiatorType === 'script' && name.endsWith(file),
  );
  return last !== undefined && last.transferSize > last.encodedBodySize;
}

/** Tells a file that is slow from one that hangs. Most browsers share what comes with the bundler's own request. */
function deliver(file: string, options: RequestInit): Delivery {
  const known = deliveries.get(file);
  if (known) return known;
  const requests: AbortController[] = [];
  let stop = () => {};
  let endSilence = () => {};
  const arrival = new Promise<void>((resolve, reject) => {
    stop = () => reject(stopped);
    const ask = (cache?: RequestCache) => {
      // Hosts with HTTP/1.1 have six connections for all files.
      while (requests.length > 1) requests.shift()?.abort();
      const request = new AbortController();
      requests.push(request);
      const { signal } = request;
      read(file, { ...options, ...(cache && { cache }), signal }).then(
        resolve,
        (error) => signal.aborted || reject(error),
      );
    };
    ask();
    endSilence = onSilence(async () => {
      // From its cache, the browser would wait for the request before.
      if ((await isFileSilent()) && deliveries.get(file) === delivery) ask('reload');
    });
  }).finally(() => {
    endSilence();
    for (const request of requests) request.abort();
    deliveries.delete(file);
  });
  const delivery = { file, arrival, stop };
  deliveries.set(file, delivery);
  return delivery;
}

/** Whether the network brings what is asked for now, but nothing of the files. In a break, all of it is silent. */
async function isFileSilent(): Promise<boolean> {
  const before = pieces;
  const isHostThere = await fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(10_000) }).then(
    () => true,
    () => false,
  );
  await wait(2000);
  return isHostThere && pieces === before;
}

async function read(file: string, options: RequestInit): Promise<void> {
  const { body } = await fetch(file, options);
  const reader = body?.getReader();
  do pieces++;
  while (reader && !(await reader.read()).done);
}

/** Tells each time that nothing has come for so long, until what it returns is called. */
function onSilence(tell: (times: number) => void): () => void {
  const watch = { tell, silent: 0, times: 0 };
  watches.add(watch);
  if (clock === undefined) {
    silence = 0;
    clock = setInterval(listen, 1000);
  }
  return () => {
    watches.delete(watch);
    if (watches.size > 0) return;
    clearInterval(clock);
    clock = undefined;
  };
}

function listen(): void {
  silence = pieces === heard ? silence + 1 : 0;
  heard = pieces;
  for (const watch of watches) {
    watch.silent = silence > 0 ? watch.silent + 1 : 0;
    if (watch.silent < patience) continue;
    watch.silent = 0;
    watch.tell(++watch.times);
  }
}

async function loadAhead(load: LoadFiles, files: readonly string[]): Promise<void> {
  const arrival = fetched.then(async () => {
    for (const file of files) if (!load.isReady?.([file])) await fetchQuietly(file);
  });
  fetched = arrival.catch(() => {});
  await arrival;
  const missing = files.filter((file) => !load.isReady?.([file]));
  await load(files);
  if (missing.some(isDownloaded)) hasCache = false;
}

const stopped = new Error('Something else is wanted first');

async function fetchQuietly(file: string): Promise<void> {
  for (;;) {
    while (wanted.size > 0 || Date.now() < lastWanted + quiet) await wait(200);
    if (!hasCache) return;
    early = deliver(file, { priority: 'low' });
    try {
      return await early.arrival;
    } catch (error) {
      if (error !== stopped) throw error;
    } finally {
      early = undefined;
    }
  }
}
