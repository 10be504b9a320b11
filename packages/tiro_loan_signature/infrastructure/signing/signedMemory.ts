import type { KubStorageProvider } from 'kub_storage';

const key = 'signedContract';

/** A signature that the lender has not noticed by then was none. */
const patience = 5 * 60_000;

/** Remembers the contract that was just signed on this device, so that nobody who comes back too soon signs it again. */
export const signedMemory = (storage: KubStorageProvider, applicationCode: string) => ({
  async hasJustSigned() {
    const signed = await storage.getMap(key);
    return signed?.applicationCode === applicationCode && Date.now() < Number(signed.at) + patience;
  },
  remember: () => storage.insert(key, { applicationCode, at: Date.now() }),
  forget: () => storage.delete(key),
});
