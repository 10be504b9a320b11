import { encryptPin } from './encryptPin.ts';
import type { IPinEncryption } from './IPinEncryption.ts';

export const pinEncryption: IPinEncryption = {
  async encryption(pin, publicKey) {
    // It works like browsers' own cryptography, with types of its own.
    const { getRandomValues, subtle } = await import('react-native-quick-crypto');
    return encryptPin({ getRandomValues, subtle } as unknown as Crypto, pin, publicKey);
  },
};
