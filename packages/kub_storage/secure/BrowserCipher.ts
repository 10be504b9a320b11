/*
 * Seals texts for the browser with one AES-GCM key that stays in the browser's database. Opening
 * looks the key up, makes and stores one where there is none, and shares the resulting promise
 * among callers. A sealed text is its random 12-byte vector followed by what AES-GCM returns, so
 * opening it takes only those bytes and the same label.
 */
import { answer, inTransaction } from '../platform/browserDatabase.ts';
import { StorageError } from '../StorageError.ts';
import type { BoxCipher } from './IKubSecureStorage.ts';
import { boxKeyEntry } from './SecureEntries.ts';

const ivLength = 12;

/**
 * Holds the promise and not the cipher, so that calls which overlap wait for the same opening.
 */
let opened: Promise<BrowserCipher> | undefined;

/** AES-GCM with a key that the browser uses but never hands out. */
export class BrowserCipher implements BoxCipher {
  readonly #key: CryptoKey;

  private constructor(key: CryptoKey) {
    this.#key = key;
  }

  /** Opened once: all boxes have the same key. */
  static open(): Promise<BrowserCipher> {
    opened ??= BrowserCipher.#open().catch((error: unknown) => {
      opened = undefined; // The next call tries again.
      throw error;
    });
    return opened;
  }

  static async #open(): Promise<BrowserCipher> {
    // Browsers have it on https and localhost only.
    if (globalThis.crypto?.subtle === undefined) throw new StorageError('refused');
    const kept = await inTransaction('secure', 'readonly', (store) =>
      answer<CryptoKey | undefined>(store.get(boxKeyEntry)),
    );
    return new BrowserCipher(kept ?? (await createKey()));
  }

  async encrypt(text: string, label: string): Promise<Uint8Array<ArrayBuffer>> {
    const iv = crypto.getRandomValues(new Uint8Array(ivLength));
    const sealed = await crypto.subtle.encrypt(algorithm(iv, label), this.#key, utf8(text));
    // AES-GCM adds a 16-byte tag: '1234' becomes 12 + 4 + 16 = 32 bytes.
    const bytes = new Uint8Array(ivLength + sealed.byteLength);
    bytes.set(iv);
    bytes.set(new Uint8Array(sealed), ivLength);
    return bytes;
  }

  async decrypt(sealed: Uint8Array<ArrayBuffer>, label: string): Promise<string> {
    const [iv, data] = [sealed.subarray(0, ivLength), sealed.subarray(ivLength)];
    return new TextDecoder().decode(await crypto.subtle.decrypt(algorithm(iv, label), this.#key, data));
  }
}

async function createKey(): Promise<CryptoKey> {
  // Generated before the transaction starts, as an IndexedDB transaction does not stay open while
  // other work is awaited. `false` makes the key non-extractable.
  const created = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  return inTransaction('secure', 'readwrite', async (store) => {
    // Another tab may have been quicker.
    const kept = await answer<CryptoKey | undefined>(store.get(boxKeyEntry));
    // A key stored meanwhile wins and `created` is dropped; overwriting it would leave texts
    // sealed with it unreadable.
    if (kept === undefined) store.put(created, boxKeyEntry);
    return kept ?? created;
  });
}

function algorithm(iv: Uint8Array<ArrayBuffer>, label: string): AesGcmParams {
  return { name: 'AES-GCM', iv, additionalData: utf8(label) };
}

function utf8(text: string): Uint8Array<ArrayBuffer> {
  return new TextEncoder().encode(text);
}
