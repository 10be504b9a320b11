/*
 * Runs SarvoCacheManager on a cache held in memory, whose downloads hang until the test finishes
 * them. That shows which downloads have begun, and in what order.
 */
import { settled } from 'sarvo_shared_core/testing';
import { expect, it } from 'vitest';
import type { IFileCache } from './IFileCache.ts';
import { SarvoCacheManager } from './SarvoCacheManager.ts';

function setUp(kept: Record<string, Date> = {}) {
  const files = new Map(Object.entries(kept));
  const downloads: { name: string; finish: (error?: Error) => void }[] = [];
  const cache: IFileCache = {
    list: async () => new Map(files),
    has: async (name) => files.has(name),
    // Names equal addresses here, so tests can look files up by what they asked for.
    nameOf: async (url) => url,
    pathOf: (name) => `/${name}`,
    delete: async (name) => void files.delete(name),
    download: (_, name) =>
      new Promise((resolve, reject) => {
        const finish = (error?: Error) => {
          // A failed download leaves no file behind.
          if (error !== undefined) return reject(error);
          files.set(name, new Date());
          resolve();
        };
        downloads.push({ name, finish });
      }),
  };
  return { manager: new SarvoCacheManager(cache), files, downloads };
}

const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 60 * 60 * 1000);

it('downloads a file once, and again after 30 days', async () => {
  // One day to either side of the 30-day limit.
  const { manager, downloads } = setUp({ fresh: daysAgo(29), stale: daysAgo(31) });
  expect(await manager.getFile('fresh')).toBe('/fresh');
  const both = [manager.getFile('stale'), manager.getFile('stale')];
  // A download begins only after the name and the list were awaited, so it isn't there right after
  // the call.
  await settled();
  expect(downloads.map(({ name }) => name)).toEqual(['stale']);
  downloads[0]?.finish();
  expect(await Promise.all(both)).toEqual(['/stale', '/stale']);
});

it('downloads a file again that the system has cleared', async () => {
  const { manager, files, downloads } = setUp({ code: daysAgo(1) });
  expect(await manager.getFile('code')).toBe('/code');
  // The manager's own list still holds the file as a day old; only asking the cache shows that
  // it's gone.
  files.clear();
  const request = manager.getFile('code');
  await settled();
  downloads[0]?.finish();
  expect([await request, files.has('code')]).toEqual(['/code', true]);
});

it('downloads ten files at a time, whatever becomes of them', async () => {
  const { manager, downloads } = setUp();
  const requests = Array.from({ length: 12 }, (_, index) => manager.getFile(`${index}`));
  await settled();
  expect(downloads).toHaveLength(10);
  downloads[0]?.finish(new Error('offline'));
  await expect(requests[0]).rejects.toThrow('offline');
  // The failed download has passed its place on, so the eleventh begins.
  await settled();
  expect(downloads).toHaveLength(11);
  // Ends the ten that run, which lets the twelfth, at index 11, begin.
  for (const { finish } of downloads.slice(1)) finish();
  await settled();
  downloads[11]?.finish();
  expect(await Promise.all(requests.slice(1))).toHaveLength(11);
});

it('keeps the 200 newest files, and none once emptied', async () => {
  // Ages run from 0 to 19.9 days, so none is stale and "199" is the oldest.
  const kept = Object.fromEntries(
    Array.from({ length: 200 }, (_, index) => [`${index}`, daysAgo(index / 10)]),
  );
  const { manager, files, downloads } = setUp(kept);
  // The 201st file pushes out exactly one.
  const request = manager.getFile('new');
  await settled();
  downloads[0]?.finish();
  await request;
  expect([files.size, files.has('199'), files.has('new')]).toEqual([200, false, true]);
  await manager.emptyCache();
  expect(files.size).toBe(0);
});
