import { encryptPin } from './encryptPin.ts';

export const pinEncryption = encryptPin(crypto);
