import { getRandomValues } from 'expo-crypto';
import { toBase64Url } from 'sarvo_shared_core';
import { StorageError } from '../StorageError.ts';
import { boxKeyEntry, olderBoxKeyEntry, type SecureEntries } from './SecureEntries.ts';

/**
 * The key of the boxes, as base64url text. A new one is made only where there surely was none:
 * what an earlier key has locked, no other opens.
 */
export async function readOrCreateBoxKey(entries: SecureEntries): Promise<string> {
  try {
    const current = await entries.read(boxKeyEntry, 'afterFirstUnlock');
    if (current !== null) return current;
    const older = await entries.read(olderBoxKeyEntry, 'whileUnlocked');
    const key = older ?? createCryptoRandomString();
    await entries.write(boxKeyEntry, key, 'afterFirstUnlock');
    if ((await entries.read(boxKeyEntry, 'afterFirstUnlock')) !== key)
      throw new Error('The key was not kept');
    return key;
  } catch (error) {
    throw new StorageError('keyUnreadable', error);
  }
}

function createCryptoRandomString(): string {
  return toBase64Url(getRandomValues(new Uint8Array(32)));
}
