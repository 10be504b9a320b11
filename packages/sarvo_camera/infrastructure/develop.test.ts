/*
 * Runs develop on a document against a phone whose disk is only a set of addresses, to see which
 * files are left once the picture was written anew and once that failed. The mocked file system
 * and the tests share the set.
 */
import { expect, test, vi } from 'vitest';
import { develop } from './develop.ts';

/**
 * Hoisted, because vi.mock runs before the file's ordinary constants are set.
 */
const phone = vi.hoisted(() => ({ files: new Set<string>(), saveAsync: vi.fn() }));

vi.mock('expo-file-system', () => {
  class Entry {
    readonly uri: string;
    constructor(...parts: readonly (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get exists() {
      return phone.files.has(this.uri);
    }
    create() {}
    delete() {
      phone.files.delete(this.uri);
    }
    async move({ uri }: Entry) {
      // Only a file that was there arrives at the new address.
      if (phone.files.delete(this.uri)) phone.files.add(uri);
    }
  }
  return { File: Entry, Directory: Entry, Paths: { cache: new Entry('cache') } };
});
vi.mock('expo-image-manipulator', () => ({
  FlipType: {},
  SaveFormat: {},
  ImageManipulator: { manipulate: () => ({ renderAsync: async () => ({ saveAsync: phone.saveAsync }) }) },
}));

const photo = { uri: 'cache/Camera/card.jpg', width: 3000, height: 4000 };

test('of a card only the picture stays that was written anew, in the folder that each start empties', async () => {
  phone.files.add(photo.uri);
  phone.saveAsync.mockImplementationOnce(async () => {
    // The original must have been moved before the picture is written, or an app that ends here
    // would leave it outside of the temp folder.
    expect([...phone.files].every((file) => file.startsWith('cache/temp/'))).toBe(true);
    phone.files.add('cache/ImageManipulator/1.jpg');
    return { uri: 'cache/ImageManipulator/1.jpg' };
  });
  const picture = await develop(photo, 'document');
  expect([...phone.files]).toEqual([picture]);
  expect(picture).toMatch(/^cache\/temp\//);
});

test('of a picture that can’t be written anew, nothing stays', async () => {
  // The set outlives the first test, whose picture still lies in it.
  phone.files.clear();
  phone.files.add(photo.uri);
  phone.saveAsync.mockRejectedValueOnce(new Error('No memory'));
  await expect(develop(photo, 'document')).rejects.toThrow('No memory');
  expect(phone.files.size).toBe(0);
});
