/*
 * Checks that an encrypted box keeps its values over a restart, undoes writes that fail, survives
 * records it can't read and follows changes from other tabs. Tests of the file go through
 * `openBox`, where opening the same `MemoryFile` again plays the restart. Tests of other tabs use
 * a `MemoryBackend` with `plainCipher`, so that they can write records past the box and give it
 * notice themselves.
 */
import { describe, expect, it, vi } from 'vitest';
import { DeviceCipher } from '../secure/DeviceCipher.ts';
import { MemoryBackend, MemoryFile, plainCipher } from '../testing/fakes.ts';
import { Box } from './Box.ts';
import { LogBoxBackend } from './LogBoxBackend.ts';

// The whole of it starts a development client.
vi.mock('expo', () => import('expo-modules-core'));

const key = new Uint8Array(32).fill(7);

/**
 * Builds a new backend, cipher and box over the file, so nothing but the file carries over from an
 * earlier call. What the box reports ends up in `problems`, if the test passes its own array.
 */
async function openBox(file: MemoryFile, { boxKey = key, problems = [] as string[] } = {}) {
  const backend = await LogBoxBackend.open(file);
  const cipher = await DeviceCipher.create(boxKey);
  return { box: await Box.open(backend, cipher, (problem) => void problems.push(problem)) };
}

describe('an encrypted box', () => {
  it('gives every kind of value back after a restart, and shows none of it in its file', async () => {
    const file = new MemoryFile();
    const values = {
      text: 'sécret',
      number: 1.5,
      yes: true,
      list: ['a', 1],
      map: { name: 'Anh', none: null },
    };
    const { box } = await openBox(file);
    await box.write(new Map(Object.entries({ ...values, gone: 'x' })));
    // Writing `undefined` removes the key, and the removal has to outlast the restart as well.
    await box.write(new Map([['gone', undefined]]));
    // Looks for the part after the accented letter, so the text would be found even if the file
    // wrote that letter in another way.
    expect(file.text).not.toMatch(/cret|Anh/);
    expect(Object.fromEntries((await openBox(file)).box.values)).toEqual(values);
  });

  it('shows a change at once, and takes it back when it could not be kept', async () => {
    const file = new MemoryFile();
    const { box } = await openBox(file);
    await box.write(new Map([['token', 'old']]));
    file.failure = new Error('No space left');
    // Not awaited yet: the new value must show while the write is still under way, and the old one
    // return once it has failed.
    const writing = box.write(new Map([['token', 'new']]));
    expect(box.values.get('token')).toBe('new');
    await expect(writing).rejects.toThrow('No space left');
    expect(box.values.get('token')).toBe('old');
  });

  it('skips and keeps what it cannot decrypt', async () => {
    const file = new MemoryFile();
    await (await openBox(file)).box.write(new Map([['token', 'mine']]));
    const problems: string[] = [];
    // Opened with another key than the record was written with.
    const other = await openBox(file, { boxKey: new Uint8Array(32), problems });
    expect(other.box.values.size).toBe(0);
    expect(problems).toEqual(["Record with key token can't be decrypted"]);
    // The first key still reads the record, so the opening that failed to decrypt it has not
    // removed it.
    expect((await openBox(file)).box.values.get('token')).toBe('mine');
  });

  it('loses only the record in which its file is damaged', async () => {
    const file = new MemoryFile();
    await (await openBox(file)).box.write(new Map(Object.entries({ language: 'vi', token: 'mine' })));
    // Keeps the first two characters of the encrypted value and puts U+FFFD, which decoders use
    // for invalid bytes, in place of the third. The record of `token` stays whole.
    file.text = file.text.replace(/("language","value":"..)./, '$1\uFFFD');
    const problems: string[] = [];
    const { box } = await openBox(file, { problems });
    expect(Object.fromEntries(box.values)).toEqual({ token: 'mine' });
    expect(problems).toEqual(["Record with key language can't be decrypted"]);
  });

  it('hears what another tab changed, but keeps its own newer value', async () => {
    const backend = new MemoryBackend();
    const box = await Box.open(backend, plainCipher, () => undefined);
    await box.write(new Map(Object.entries({ a: 1, b: 1 })));
    // Values are encrypted as JSON text, so '2' is read back as the number 2.
    const two = await plainCipher.encrypt('2', '');
    // Goes straight to the backend, as another tab's write would: the box still holds 1 for both
    // keys until it gets notice.
    await backend.write(new Map(Object.entries({ a: two, b: two })));
    const heard: unknown[] = [];
    box.foreignChanges.subscribe((changes) => heard.push(Object.fromEntries(changes)));
    backend.onForeignChange?.(['a', 'b']);
    // Begins right after the notice, with no wait between. So `b` stays 3 and is missing from what
    // was heard, while `a` takes the other tab's 2.
    await box.write(new Map([['b', 3]]));
    expect(heard).toEqual([{ a: 2 }]);
    expect(Object.fromEntries(box.values)).toEqual({ a: 2, b: 3 });
  });

  it('says when it could not hear what another tab changed', async () => {
    const backend = new MemoryBackend();
    const report = vi.fn();
    await Box.open(backend, plainCipher, report);
    const failure = new Error('The disk is gone');
    backend.read = () => Promise.reject(failure);
    // This returns no promise that a test could await, so the failed read can only show through
    // `report`, which is polled for below.
    backend.onForeignChange?.();
    await vi.waitFor(() => expect(report).toHaveBeenCalledWith(expect.any(String), failure));
  });

  it('sees another tab’s change before word of it arrives', async () => {
    const backend = new MemoryBackend();
    const box = await Box.open(backend, plainCipher, () => undefined);
    // No notice follows this write, so only `refresh` can bring the value into the box.
    await backend.write(new Map([['token', await plainCipher.encrypt('"new"', '')]]));
    await box.refresh(['token']);
    expect(box.values.get('token')).toBe('new');
  });

  it('is empty after clearing, and keeps what is written right after', async () => {
    const file = new MemoryFile();
    const { box } = await openBox(file);
    await box.write(new Map([['old', 1]]));
    // Both start without waiting for each other. The write was called second, so it must outlive
    // the clearing, in memory and in the file alike.
    await Promise.all([box.clear(), box.write(new Map([['new', 2]]))]);
    expect(Object.fromEntries(box.values)).toEqual({ new: 2 });
    expect(Object.fromEntries((await openBox(file)).box.values)).toEqual({ new: 2 });
  });
});
