/*
 * Checks that an error from the native library for one slot becomes null, and that another slot
 * still gives its value.
 */
import { expect, it, vi } from 'vitest';
import { KubVault } from './KubVault.ts';

vi.mock('./vaultLibrary', () => ({
  vaultLibrary: {
    read(slot: string) {
      if (slot === 'trueidSecretKeyDebug') throw new Error('No such function');
      return `value of ${slot}`;
    },
  },
}));

it('gives none for a value that the library lacks, and still the others', () => {
  // The vault logs the caught error; this keeps it out of the test output.
  vi.spyOn(console, 'debug').mockImplementation(() => undefined);
  const vault = new KubVault();
  expect(vault.get('trueidSecretKeyDebug')).toBeNull();
  expect(vault.get('trueidAppIdProd')).toBe('value of trueidAppIdProd');
});
