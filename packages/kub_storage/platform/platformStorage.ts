/*
 * Keeps the app's data on a phone, with boxes and other files as text in the document folder and
 * secrets in the system's secure store. Boxes and plain files share `logFile`, while the key for
 * the boxes' cipher is got through `secureEntries`. `initialize` has to come before the first box,
 * since it makes the folder that box files lie in. Failed writes to files come out as
 * `StorageError`.
 */
import { getRandomValues } from 'expo-crypto';
import {
  documentDirectory,
  EncodingType,
  getFreeDiskStorageAsync,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
  readAsStringAsync,
  writeAsStringAsync,
} from 'expo-file-system/legacy';
import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store';
import { fromBase64, fromBase64Url } from 'sarvo_shared_core';
import { LogBoxBackend } from '../box/LogBoxBackend.ts';
import { StorageError } from '../StorageError.ts';
import { readOrCreateBoxKey } from '../secure/boxKey.ts';
import { DeviceCipher } from '../secure/DeviceCipher.ts';
import type { Accessibility, SecureEntries } from '../secure/SecureEntries.ts';
import type { IPlatformStorage } from './IPlatformStorage.ts';
import type { LogFile } from './LogFile.ts';

const boxFolder = `${documentDirectory}kub_storage/`;

/**
 * A new text lies beside the file as `.new` until it is moved into place. When a crash leaves
 * both, `read` takes the old file and the next `replace` overwrites the leftover.
 */
function logFile(path: string): LogFile {
  const next = `${path}.new`;
  const exists = async (file: string) => (await getInfoAsync(file)).exists;
  return {
    async read() {
      // A crash can cut a replacement short when the old file is already gone.
      if (!(await exists(path)) && (await exists(next))) await moveAsync({ from: next, to: path });
      return (await exists(path)) ? readText(path) : '';
    },
    append: (text) => kept(writeAsStringAsync(path, text, { append: true })),
    // The move must wait for the whole text to be written, or half a file could take the old one's
    // place.
    replace: (text) => kept(writeAsStringAsync(next, text).then(() => moveAsync({ from: next, to: path }))),
  };
}

/** iPhones refuse a file for a single damaged letter, which is to cost no more than its line. */
async function readText(path: string): Promise<string> {
  try {
    return await readAsStringAsync(path);
  } catch {
    // Base64 carries the bytes untouched, and `TextDecoder` puts a replacement character where
    // they are not valid UTF-8 instead of throwing.
    const bytes = fromBase64(await readAsStringAsync(path, { encoding: EncodingType.Base64 }));
    return new TextDecoder().decode(bytes);
  }
}

/**
 * Takes a write that has already begun and only translates its failure.
 */
async function kept(write: Promise<void>): Promise<void> {
  try {
    await write;
  } catch (error) {
    // The cause is judged by the space left: below 1,000,000 bytes it counts as full, otherwise as
    // refused.
    throw new StorageError((await getFreeDiskStorageAsync()) < 1_000_000 ? 'full' : 'refused', error);
  }
}

const secureEntries: SecureEntries = {
  // Reads the whole entry to learn whether it is there, so an empty text still counts as present.
  has: async (entry, accessibility) => (await secureEntries.read(entry, accessibility)) !== null,
  read: (entry, accessibility) => getItemAsync(secureName(entry), options(accessibility)),
  write: (entry, text, accessibility) => setItemAsync(secureName(entry), text, options(accessibility)),
};

/** The keychain's names hold no slash. */
const secureName = (entry: string) => entry.replace('/', '.');

/** No backup takes them to another device. */
const options = (accessibility: Accessibility) => ({
  keychainAccessible:
    accessibility === 'afterFirstUnlock'
      ? AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY
      : WHEN_UNLOCKED_THIS_DEVICE_ONLY,
});

export const platformStorage: IPlatformStorage = {
  async initialize() {
    try {
      // With `intermediates`, a folder left from an earlier start is no error.
      await makeDirectoryAsync(boxFolder, { intermediates: true });
    } catch (error) {
      throw new StorageError('refused', error);
    }
  },
  openBox: (name) => LogBoxBackend.open(logFile(boxFolder + name)),
  async openCipher() {
    const key = await readOrCreateBoxKey(secureEntries);
    return DeviceCipher.create(fromBase64Url(key));
  },
  file: (name) => logFile(documentDirectory + name),
  secureEntries,
  randomBytes: (count) => getRandomValues(new Uint8Array(count)),
};
