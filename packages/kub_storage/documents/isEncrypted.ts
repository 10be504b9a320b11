/**
 * Recognises an encrypted value by its prefix alone; nothing is decrypted here.
 */
export const encryptedPrefix = 'encrypt::';

export function isEncrypted(value: unknown): value is string {
  return typeof value === 'string' && value.startsWith(encryptedPrefix);
}
