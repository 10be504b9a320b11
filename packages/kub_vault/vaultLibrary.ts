import { requireOptionalNativeModule } from 'expo';
import type { IVaultLibrary } from './IVaultLibrary.ts';

/** None in a build that was made without the library. */
export const vaultLibrary = requireOptionalNativeModule<IVaultLibrary>('KubVault');
