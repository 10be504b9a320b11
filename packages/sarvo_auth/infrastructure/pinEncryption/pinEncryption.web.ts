/*
 * Encrypts PINs with the global `crypto` that browsers provide.
 */
import { encryptPin } from './encryptPin.ts';
import type { IPinEncryption } from './IPinEncryption.ts';

export const pinEncryption: IPinEncryption = {
  encryption: (pin, publicKey) => encryptPin(crypto, pin, publicKey),
};
