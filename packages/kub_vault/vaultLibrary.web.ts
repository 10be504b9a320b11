import type { IVaultLibrary } from './IVaultLibrary.ts';

/** A browser could not keep it secret. */
export const vaultLibrary: IVaultLibrary | null = null;
