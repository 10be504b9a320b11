import type { IKubVault, KubVaultType } from './IKubVault.ts';
import { vaultLibrary } from './vaultLibrary';

/** Reads from the native library, and gives none for what it does not hold. */
export class KubVault implements IKubVault {
  readonly #library = vaultLibrary;

  get(slot: KubVaultType): string | null {
    try {
      return this.#library?.read(slot) ?? null;
    } catch (error) {
      console.debug(`Nothing in the vault for ${slot}: ${error}`);
      return null;
    }
  }
}
