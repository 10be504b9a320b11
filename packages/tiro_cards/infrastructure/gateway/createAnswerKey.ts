/*
 * Makes an RSA key pair on the phone and wraps it as an `AnswerKey`, whose private half is held
 * only by its `decrypt`.
 */
import { fromBase64 } from 'sarvo_shared_core';
import type { AnswerKey } from './AnswerKey.ts';

/**
 * PEM is Base64 between two marker lines. Taking away the markers and all white space leaves the
 * bare Base64 that `AnswerKey` promises.
 */
const encodings = {
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
} as const;

export async function createAnswerKey(): Promise<AnswerKey> {
  const { constants, generateKeyPair, privateDecrypt } = await import('react-native-quick-crypto');
  return new Promise((resolve, reject) => {
    generateKeyPair('rsa', { modulusLength: 2048, ...encodings }, (error, publicKey, privateKey) => {
      if (error) return reject(error);
      // The padding must match the one used to encrypt.
      const key = { key: String(privateKey), padding: constants.RSA_PKCS1_PADDING };
      resolve({
        publicKey: String(publicKey).replace(/-----.*?-----|\s/g, ''),
        decrypt: (sealed) => privateDecrypt(key, fromBase64(sealed)).toString('utf8'),
      });
    });
  });
}
