import { getRandomValues, subtle } from 'react-native-quick-crypto';
import { encryptPin } from './encryptPin.ts';

/** Phones have a library that works like browsers' own cryptography, with types of its own. */
export const pinEncryption = encryptPin({ subtle, getRandomValues } as unknown as Crypto);
