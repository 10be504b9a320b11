/*
 * Runs the browser cipher with a Map in place of the browser's database. One test checks that
 * equal texts get different vectors, that a text opens only under its own label, and that the
 * single stored key cannot be exported.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { BrowserCipher } from './BrowserCipher.ts';

/**
 * The mocked module reaches this Map only inside its callbacks, so it is filled by the time `open`
 * runs.
 */
const kept = new Map<string, CryptoKey>();
vi.mock('../platform/browserDatabase.ts', () => ({
  answer: async (value: unknown) => value,
  inTransaction: async (_name: string, _mode: string, use: (store: object) => unknown) =>
    use({
      get: (key: string) => kept.get(key),
      put: (value: CryptoKey, key: string) => kept.set(key, value),
    }),
}));
afterEach(() => vi.doUnmock('../platform/browserDatabase.ts'));

test('the browser seals each text with other bytes, by a key that no script can read', async () => {
  const cipher = await BrowserCipher.open();
  const sealed = await Promise.all(['1234', '1234', '1234'].map((text) => cipher.encrypt(text, 'pin')));
  // The first 12 bytes are the vector, which AES-GCM must not use twice with one key.
  const vectors = sealed.map((bytes) => Buffer.from(bytes.subarray(0, 12)).toString('hex'));
  expect(new Set(vectors).size).toBe(3);
  const [first = new Uint8Array()] = sealed;
  expect(await cipher.decrypt(first, 'pin')).toBe('1234');
  // Nobody can put one entry in the place of another.
  await expect(cipher.decrypt(first, 'balance')).rejects.toThrow();
  for (const key of kept.values()) await expect(crypto.subtle.exportKey('raw', key)).rejects.toThrow();
  expect(kept.size).toBe(1);
});
