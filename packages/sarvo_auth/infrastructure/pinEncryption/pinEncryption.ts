import { requireOptionalNativeModule } from 'expo';
import type { EncryptionResponse, IPinEncryption } from './IPinEncryption.ts';

/** The app's own native module; none in a build without it. */
const device = requireOptionalNativeModule<{
  encryption(input: { readonly pin: string; readonly publicKey: string }): Promise<EncryptionResponse>;
}>('KubPinEncryption');

export const pinEncryption: IPinEncryption = {
  encryption: async (pin, publicKey) => (await device?.encryption({ pin, publicKey })) ?? {},
};
