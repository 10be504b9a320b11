/*
 * Plays the card gateway with Node's own cryptography, to prove that both platform variants
 * produce messages it can open.
 */
import { createDecipheriv, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { pinEncryption as onPhone } from './pinEncryption.ts';
import { pinEncryption as inBrowser } from './pinEncryption.web.ts';

vi.mock('react-native-quick-crypto', () => ({
  subtle: crypto.subtle,
  // Called through an arrow because the platform's `getRandomValues` throws when detached from its
  // `crypto` object.
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
}));

test.each([
  ['phones', onPhone],
  ['browsers', inBrowser],
])('from %s, the card gateway can read the PIN, and no two messages are alike', async (_, pinEncryption) => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const spki = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
  const { encryptedPin, encryptedZpk } = await pinEncryption.encryption('4071', spki);

  const key = privateDecrypt({ key: privateKey, oaepHash: 'sha256' }, Buffer.from(encryptedZpk, 'base64'));
  const sealed = Buffer.from(encryptedPin, 'base64');
  // For '4071' the message has 32 bytes: 12 of IV, 4 of ciphertext and 16 of tag.
  const decipher = createDecipheriv('aes-256-gcm', key, sealed.subarray(0, 12));
  decipher.setAuthTag(sealed.subarray(-16));
  expect(decipher.update(sealed.subarray(12, -16)).toString()).toBe('4071');
  // Throws if the tag does not match.
  decipher.final();
  expect((await pinEncryption.encryption('4071', spki)).encryptedPin).not.toBe(encryptedPin);
});
