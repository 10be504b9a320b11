/*
 * Checks the store's two limits, on the whole and on a single reply, with byte arrays whose length
 * is the size that counts.
 */
import { expect, test } from 'vitest';
import { MemoryCacheStore } from './MemoryCacheStore.ts';

const reply = (size: number) => ({
  status: 200,
  headers: {},
  content: new Uint8Array(size),
  date: 0,
  keepUntil: Number.POSITIVE_INFINITY,
});
const megabyte = 1024 * 1024;

test('a full store drops what was not read for the longest time', () => {
  const store = new MemoryCacheStore();
  // Ten megabytes fill the store exactly, so nothing is dropped yet.
  for (let index = 0; index < 10; index++) store.set(String(index), reply(megabyte));
  // Reading '0' puts it behind '1', which is now the first to go.
  store.get('0');
  store.set('new', reply(1));
  expect([store.get('0'), store.get('1'), store.get('new')].map(Boolean)).toEqual([true, false, true]);
});

test('a reply over one megabyte is not kept, nor is the older one in its place', () => {
  const store = new MemoryCacheStore();
  store.set('a', reply(1));
  store.set('a', reply(megabyte + 1));
  expect(store.get('a')).toBeUndefined();
});
