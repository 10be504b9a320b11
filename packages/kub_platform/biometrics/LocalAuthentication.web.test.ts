// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from 'vitest';
import { LocalAuthentication } from './LocalAuthentication.web.ts';

afterEach(() => void vi.unstubAllGlobals());

test("in a shared browser, one customer's finger does not open the next one's app", async () => {
  vi.stubGlobal('PublicKeyCredential', { isUserVerifyingPlatformAuthenticatorAvailable: async () => true });
  // Any answer of `get` but null counts as proof, so an empty object will do. A false answer below
  // can then come only from the stored customer.
  const credentials = { create: async () => ({ id: 'a2V5' }), get: async () => ({}) };
  Object.defineProperty(navigator, 'credentials', { value: credentials, configurable: true });
  const ask = (customer: string) => ({ customer, reason: '', refusal: '' });
  const opens = async (customer: string) => [
    await LocalAuthentication.authenticate(ask(customer)),
    (await LocalAuthentication.getEnrolledBiometrics(customer)).length > 0,
  ];

  expect(await LocalAuthentication.enrol(ask('lan'))).toBe(true);
  // The browser holds one entry, "lan a2V5". For "minh" the owner differs, so no key is found and
  // the authenticator is not even asked.
  expect([await opens('lan'), await opens('minh')]).toEqual([
    [true, true],
    [false, false],
  ]);
  LocalAuthentication.forget();
  expect(await opens('lan')).toEqual([false, false]);
});
