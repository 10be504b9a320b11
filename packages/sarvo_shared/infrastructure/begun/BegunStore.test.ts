import { TestDisk } from 'kub_storage/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { testBegunStore } from '../../testing/testBegunStore.ts';

afterEach(() => void vi.useRealTimers());

test('a record that this version can’t read hides no other, and stays as it is', async () => {
  const disk = new TestDisk();
  const unreadable = [{ operation: 'withdrawal 1', way: { is: 'new' } }, null, 'text'];
  disk.values.set('begunOperations', unreadable);
  const store = testBegunStore(disk);
  const begins = { operation: 'withdrawal 1', shownAt: 0, mayGoOn: async () => false };
  const begun = await store.begin(begins);
  expect(await store.find(() => true)).toMatchObject({ mark: begun?.mark });
  expect(await store.begin(begins)).toBeUndefined();
  expect(disk.values.get('begunOperations')).toMatchObject([...unreadable, { mark: begun?.mark }]);
});

test('after a device’s clock was ahead, what was read then forbids one order at most', async () => {
  const disk = new TestDisk();
  const asked = vi.fn(async () => true);
  const begin = (shownAt: number) =>
    testBegunStore(disk).begin({ operation: 'withdrawal 1', name: '7000', shownAt, mayGoOn: asked });
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 10 * 60 * 60_000 });
  const ahead = await begin(0);
  const store = testBegunStore(disk);
  if (ahead) await store.end(ahead, 'done');
  if (ahead) await store.read(ahead, 'done');
  vi.useRealTimers();
  for (let order = 0; order < 3; order++) {
    const begun = await begin(Date.now());
    if (begun) await store.end(begun, 'done');
    if (begun) await store.read(begun, 'done');
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  expect(asked.mock.calls.length).toBeLessThan(2);
});

test('who has read that nobody knows has not read what is known by then', async () => {
  const store = testBegunStore();
  const begun = await store.begin({
    operation: 'withdrawal 1',
    name: '7000',
    shownAt: 0,
    mayGoOn: async () => true,
  });
  if (!begun) throw new Error('Nothing was begun');
  await store.end(begun, 'done');
  await store.read(begun, 'unknown');
  expect(await store.find(({ readAt }) => readAt !== undefined)).toBeUndefined();
});
