/*
 * Runs the same checks on the box store and the in-memory store, then those that concern a box
 * alone. The box works on a fake backend, which lets a test look at the kept records and play the
 * part of another tab. Streams are judged by everything a watcher heard, in order.
 */
import { recordingLogger } from 'sarvo_shared_core/testing';
import { describe, expect, it } from 'vitest';
import { Box } from '../box/Box.ts';
import { MemoryBackend, plainCipher } from '../testing/fakes.ts';
import { BoxStorageProvider } from './BoxStorageProvider.ts';
import type { KubStorageProvider } from './KubStorageProvider.ts';
import { ReactiveInMemoryStorageProvider } from './ReactiveInMemoryStorageProvider.ts';
import { asListOf, asModel, asNumber, asText, type StorageReader, type StoredMap } from './StoredValue.ts';

/**
 * A model as the stores expect one: `toMap` for the way in, `fromMap` for the way back.
 */
class Card {
  readonly name: string;
  constructor(name: string) {
    this.name = name;
  }
  static fromMap = (map: StoredMap) => new Card(asText(map.name));
  toMap = () => ({ name: this.name });
}

/**
 * The backend is handed out too, so that tests can see what was really kept.
 */
async function openStore() {
  const [logger, backend] = [recordingLogger(), new MemoryBackend()];
  const store = new BoxStorageProvider('box', logger, await Box.open(backend, plainCipher, () => undefined));
  return { store, logger, backend };
}

/**
 * The list goes on growing after it is returned, so a test starts to watch, makes its changes and
 * looks at the end. The current value is in it at once.
 */
function watch<T>(store: KubStorageProvider, key: string, read: StorageReader<T>): unknown[] {
  const heard: unknown[] = [];
  store.getStream(key, read).subscribe({
    next: (value) => heard.push(value),
    complete: () => heard.push('end'),
  });
  return heard;
}

describe.each([
  ['in a box', async () => (await openStore()).store],
  ['in memory', async () => new ReactiveInMemoryStorageProvider(recordingLogger())],
])('a key-value store %s', (_, open) => {
  it('keeps models as maps', async () => {
    const store: KubStorageProvider = await open();
    await store.insert('card', new Card('Vastro'));
    expect(await store.getMap('card')).toEqual({ name: 'Vastro' });
    expect(await store.get('card', asModel(Card.fromMap))).toBeInstanceOf(Card);
  });

  it('tells a watcher the value now, every change, and the end', async () => {
    const store = await open();
    await store.insert('name', 'Anh');
    const heard = watch(store, 'name', asText);
    await store.insert('name', 'Binh');
    await store.delete('name');
    await store.insert('name', 'Chi');
    // Deleting gives null and then the end, so `Chi` reaches only someone who starts to watch
    // afterwards.
    expect(heard).toEqual(['Anh', 'Binh', null, 'end']);
    expect(watch(store, 'name', asText)).toEqual(['Chi']);
  });

  it('is empty after clearing, for its watchers too', async () => {
    const store = await open();
    await store.insertAll({ a: 'x', b: null });
    // `b` was written, but with null, and so looks just like `c`, which never was.
    expect([store.exists('a'), store.exists('b'), store.exists('c')]).toEqual([true, false, false]);
    const heard = watch(store, 'a', asText);
    await store.clearStorage();
    expect(await store.getKeys()).toEqual([]);
    expect(heard).toEqual(['x', null, 'end']);
  });
});

describe('a store in a box', () => {
  it('gives none for a value of another type, keeps it, and logs nothing of it', async () => {
    const { store, logger } = await openStore();
    await store.insert('pin', '123456');
    expect(await store.get('pin', asNumber)).toBeNull();
    // The token is a text, so `asText` lets it pass and `JSON.parse` throws. The text of such an
    // error can quote its input, which is why the log may hold only the error's name.
    const failing = asModel((map) => JSON.parse(asText(map.token)));
    await store.insert('session', { token: 'top secret' });
    expect(await store.get('session', failing)).toBeNull();
    // A key with digits could be a phone number, so the log shows `…` in its place.
    await store.insert('0901234567', 'wait');
    expect(await store.get('0901234567', asNumber)).toBeNull();
    expect(logger.lines).toEqual([
      'e: Record with key pin (string) can`t get: TypeError',
      'e: Record with key session (object) can`t get: SyntaxError',
      'e: Record with key … (string) can`t get: TypeError',
    ]);
    // A read that failed has left the record as it was.
    expect(await store.get('pin', asText)).toBe('123456');
  });

  it('leaves watchers alone when many values are written at once', async () => {
    const { store } = await openStore();
    const heard = watch(store, 'a', asText);
    await store.insertAll({ a: 'x' });
    await store.insert('a', 'y');
    // `x` is missing because `insertAll` in a box does not publish; null is what the key held when
    // the watching began.
    expect(heard).toEqual([null, 'y']);
  });

  it('tells watchers what another tab wrote and deleted', async () => {
    const { store, backend } = await openStore();
    await store.insertAll({ token: 'mine', names: ['a'] });
    const [token, names] = [watch(store, 'token', asText), watch(store, 'names', asListOf(asText))];
    // These changes go past the store, straight into the backend, and the store learns of them
    // only by the call that follows. The new value is encrypted for its key, as a box's records
    // are.
    backend.records.delete('token');
    backend.records.set('names', await plainCipher.encrypt('["b"]', 'names'));
    backend.onForeignChange?.();
    await store.insert('other', 1);
    // A deletion from outside ends the stream just as one's own does, while a changed value leaves
    // it open.
    expect(token).toEqual(['mine', null, 'end']);
    expect(names).toEqual([['a'], ['b']]);
  });

  it('is an empty store once closed', async () => {
    const { store, backend } = await openStore();
    await store.insert('a', 1);
    await store.close();
    // The insert neither fails nor reaches the backend, which still holds only what was written
    // before closing.
    await store.insert('b', 2);
    expect(await store.getKeys()).toEqual([]);
    expect([...backend.records.keys()]).toEqual(['a']);
  });
});
