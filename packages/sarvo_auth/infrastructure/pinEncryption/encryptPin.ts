import { fromBase64, toBase64 } from 'sarvo_shared_core';
import type { EncryptionResponse } from './IPinEncryption.ts';

const ivLength = 12;

/** The PIN under a key of its own (AES-GCM, the IV in front), and that key under the gateway's (RSA-OAEP). */
export async function encryptPin(
  crypto: Pick<Crypto, 'subtle' | 'getRandomValues'>,
  pin: string,
  publicKey: string,
): Promise<EncryptionResponse> {
  const { subtle } = crypto;
  const rsa = { name: 'RSA-OAEP', hash: 'SHA-256' };
  const gatewayKey = await subtle.importKey('spki', fromBase64(publicKey), rsa, false, ['wrapKey']);
  const pinKey = await subtle.generateKey({ name: 'AES-GCM', length: 256 }, true, ['encrypt']);
  const iv = crypto.getRandomValues(new Uint8Array(ivLength));
  const sealed = await subtle.encrypt({ name: 'AES-GCM', iv }, pinKey, new TextEncoder().encode(pin));
  return {
    encryptedPin: toBase64(new Uint8Array([...iv, ...new Uint8Array(sealed)])),
    encryptedZpk: toBase64(new Uint8Array(await subtle.wrapKey('raw', pinKey, gatewayKey, rsa))),
  };
}
