/*
 * Gives each address a readable path, downloading the file when it is unknown, over 30 days old or
 * gone from the device. Calls for the same address share one request, and downloads of different
 * ones queue for ten places. A list of names and dates, read once and then kept up to date,
 * decides what is stale and what goes beyond 200 files.
 */
import { fileCache } from './fileCache';
import type { IFileCache } from './IFileCache.ts';

const maxAge = 30 * 24 * 60 * 60 * 1000;
const maxFiles = 200;
const maxDownloads = 10;

/** Keeps downloaded pictures and files. The app shares one. */
export class SarvoCacheManager {
  static #shared: SarvoCacheManager | undefined;
  readonly #cache: IFileCache | null;
  #files: Promise<Map<string, Date>> | undefined;
  readonly #requests = new Map<string, Promise<string>>();
  #downloads = 0;
  readonly #waiting: (() => void)[] = [];

  constructor(cache: IFileCache | null = fileCache) {
    this.#cache = cache;
  }

  static get shared(): SarvoCacheManager {
    SarvoCacheManager.#shared ??= new SarvoCacheManager();
    return SarvoCacheManager.#shared;
  }

  /** For when the files went without its knowing. */
  static recreate(): void {
    SarvoCacheManager.#shared = new SarvoCacheManager();
  }

  /** Where the file of this address can be read: on the device, once it was downloaded. */
  getFile(url: string, headers: Readonly<Record<string, string>> = {}): Promise<string> {
    const cache = this.#cache;
    if (cache === null) return Promise.resolve(url);
    const running = this.#requests.get(url);
    if (running !== undefined) return running;
    // Forgotten once settled, so a failed request can be tried again.
    const request = this.#getFile(cache, url, headers).finally(() => this.#requests.delete(url));
    this.#requests.set(url, request);
    return request;
  }

  async emptyCache(): Promise<void> {
    if (this.#cache === null) return;
    for (const name of (await this.#list(this.#cache)).keys()) await this.#cache.delete(name);
    this.#files = undefined;
  }

  async #getFile(cache: IFileCache, url: string, headers: Readonly<Record<string, string>>): Promise<string> {
    const [name, files] = await Promise.all([cache.nameOf(url), this.#list(cache)]);
    // An unknown file counts as kept in 1970, and so as too old.
    const age = Date.now() - (files.get(name)?.getTime() ?? 0);
    if (age > maxAge || !(await cache.has(name))) {
      await this.#inTurn(() => cache.download(url, name, headers));
      // The newest stands last.
      files.delete(name);
      files.set(name, new Date());
      await dropOldest(cache, files);
    }
    return cache.pathOf(name);
  }

  #list(cache: IFileCache): Promise<Map<string, Date>> {
    // Oldest first: a Map keeps the order of insertion, which dropOldest relies on. Callers share
    // the promise and so change the same map.
    this.#files ??= cache
      .list()
      .then((files) => new Map([...files].sort(([, a], [, b]) => a.getTime() - b.getTime())));
    return this.#files;
  }

  async #inTurn(download: () => Promise<void>): Promise<void> {
    if (this.#downloads === maxDownloads) await new Promise<void>((resolve) => this.#waiting.push(resolve));
    else this.#downloads++;
    try {
      await download();
    } finally {
      const next = this.#waiting.shift();
      // A waiting download takes over the place, so the count stays at ten and no newcomer can
      // slip in between.
      if (next === undefined) this.#downloads--;
      else next();
    }
  }
}

async function dropOldest(cache: IFileCache, files: Map<string, Date>): Promise<void> {
  // With 201 files the first one goes. Without the 0, 150 files would give an end of -50, and
  // slice would take the first 100.
  for (const name of [...files.keys()].slice(0, Math.max(0, files.size - maxFiles))) {
    // Leaves the list before the wait, so that a parallel call doesn't pick it too.
    files.delete(name);
    await cache.delete(name);
  }
}
