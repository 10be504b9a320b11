/*
 * Turns one text into a prefixed, encrypted text and back. The result is the prefix, the random
 * vector and the sealed bytes, the last two in base64, and `decrypt` cuts it at fixed positions.
 */
import { salsa20 } from '@noble/ciphers/salsa.js';
import { md5 } from '@noble/hashes/legacy.js';
import { fromBase64, toBase64 } from 'sarvo_shared_core';
import { platformStorage } from '../platform/platformStorage';
import { encryptedPrefix, isEncrypted } from './isEncrypted.ts';

const vectorLength = 8;
/**
 * Base64 makes 4 characters of each 3 bytes begun, so 8 bytes take 12, padding included.
 */
const vectorTextLength = 12;

/** The older stores' encryption of single values, by a key made from the device's identifier. */
export class StorageSecurity {
  readonly #key: Uint8Array;

  constructor(deviceId: string) {
    // MD5 gives 16 bytes for an identifier of any length, a key size that Salsa20 takes.
    this.#key = md5(new TextEncoder().encode(deviceId));
  }

  encrypt(text: string): string {
    const vector = platformStorage.randomBytes(vectorLength);
    const sealed = salsa20(this.#key, vector, new TextEncoder().encode(text));
    return encryptedPrefix + toBase64(vector) + toBase64(sealed);
  }

  decrypt(text: string): string {
    if (!isEncrypted(text)) return text;
    const [start, end] = [encryptedPrefix.length, encryptedPrefix.length + vectorTextLength];
    // Salsa20 undoes itself with the same key and vector. A wrong key gives other bytes, not an
    // error; SecureDocumentStorageProvider notices when it parses them.
    const plain = salsa20(this.#key, fromBase64(text.slice(start, end)), fromBase64(text.slice(end)));
    return new TextDecoder().decode(plain);
  }
}
