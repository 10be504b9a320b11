import { toBase64 } from 'sarvo_shared_core';
import type { AnswerKey } from './AnswerKey.ts';

/** The browser makes the key without holding up the page, but doesn't know the padding that the gateway uses. */
export async function createAnswerKey(): Promise<AnswerKey> {
  const { subtle } = crypto;
  const { publicKey, privateKey } = await subtle.generateKey(
    { name: 'RSA-OAEP', hash: 'SHA-256', modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]) },
    true,
    ['encrypt', 'decrypt'],
  );
  const [spki, pkcs8, { asn1, pki, util }] = await Promise.all([
    subtle.exportKey('spki', publicKey),
    subtle.exportKey('pkcs8', privateKey),
    import('./forgeKeys.ts'),
  ]);
  const key = pki.privateKeyFromAsn1(asn1.fromDer(util.createBuffer(pkcs8)));
  return {
    publicKey: toBase64(new Uint8Array(spki)),
    decrypt: (sealed) => util.decodeUtf8(key.decrypt(util.decode64(sealed), 'RSAES-PKCS1-V1_5')),
  };
}
