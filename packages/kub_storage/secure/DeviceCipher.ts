/*
 * Seals texts on a device with an AES key that is imported once from raw bytes. The sealed form is
 * expo-crypto's combined one, a single byte array that holds all that opening needs besides the
 * key and the label.
 */
import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import type { BoxCipher } from './IKubSecureStorage.ts';

/** AES-GCM by the system's own code; the key comes from the device's keychain. */
export class DeviceCipher implements BoxCipher {
  readonly #key: AESEncryptionKey;

  private constructor(key: AESEncryptionKey) {
    this.#key = key;
  }

  /**
   * Importing the key is asynchronous, which a constructor cannot wait for, so the constructor is
   * private and this is the way in.
   */
  static async create(key: Uint8Array): Promise<DeviceCipher> {
    return new DeviceCipher(await AESEncryptionKey.import(key));
  }

  async encrypt(text: string, label: string): Promise<Uint8Array<ArrayBuffer>> {
    const sealed = await aesEncryptAsync(utf8(text), this.#key, { additionalData: utf8(label) });
    return new Uint8Array((await sealed.combined('bytes')) as Uint8Array);
  }

  async decrypt(sealed: Uint8Array<ArrayBuffer>, label: string): Promise<string> {
    const data = AESSealedData.fromCombined(sealed);
    // The label is authenticated but not stored in `sealed`; another label makes this reject.
    const bytes = await aesDecryptAsync(data, this.#key, { output: 'bytes', additionalData: utf8(label) });
    return new TextDecoder().decode(bytes);
  }
}

function utf8(text: string): Uint8Array {
  return new TextEncoder().encode(text);
}
