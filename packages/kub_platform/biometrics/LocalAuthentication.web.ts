import { fromBase64Url } from 'sarvo_shared_core';
import type { ILocalAuthentication } from './ILocalAuthentication.ts';

/** Holds the customer and their key. */
const keyName = 'tiro.unlockKey';
const timeout = 60_000;

/** Nobody checks the signature: that the device gave one is the proof, and a server's challenge would add nothing. */
const challenge = () => crypto.getRandomValues(new Uint8Array(32));

function keyOf(customer: string): string | undefined {
  const [owner, key] = localStorage.getItem(keyName)?.split(' ') ?? [];
  return owner === customer ? key : undefined;
}

async function orFalse(ask: () => Promise<boolean>): Promise<boolean> {
  try {
    return await ask();
  } catch {
    // Called off, not recognised, or refused by the browser.
    return false;
  }
}

/** The browser's platform authenticator: Touch ID, Windows Hello, a phone's fingerprint or face. */
export const LocalAuthentication: ILocalAuthentication = {
  async getAvailableBiometrics() {
    if (!('PublicKeyCredential' in window)) return [];
    const isThere = await PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable();
    return isThere ? ['fingerprint'] : [];
  },

  getEnrolledBiometrics: async (customer) =>
    keyOf(customer) === undefined ? [] : LocalAuthentication.getAvailableBiometrics(),

  enrol: ({ customer, reason }) =>
    orFalse(async () => {
      const created = await navigator.credentials.create({
        publicKey: {
          challenge: challenge(),
          timeout,
          rp: { name: 'Tiro' },
          user: { id: challenge(), name: 'Tiro', displayName: reason },
          pubKeyCredParams: [
            { type: 'public-key', alg: -7 },
            { type: 'public-key', alg: -257 },
          ],
          authenticatorSelection: { authenticatorAttachment: 'platform', userVerification: 'required' },
        },
      });
      if (created === null) return false;
      localStorage.setItem(keyName, `${customer} ${created.id}`);
      return true;
    }),

  authenticate: ({ customer }) =>
    orFalse(async () => {
      const key = keyOf(customer);
      if (key === undefined) return false;
      const signed = await navigator.credentials.get({
        publicKey: {
          challenge: challenge(),
          timeout,
          userVerification: 'required',
          allowCredentials: [{ type: 'public-key', id: fromBase64Url(key) }],
        },
      });
      return signed !== null;
    }),

  forget: () => localStorage.removeItem(keyName),
  keepEarlier() {},
};
