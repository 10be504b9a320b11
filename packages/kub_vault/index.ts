export { IKubVault, type KubVaultType } from './IKubVault.ts';
export { KubVault } from './KubVault.ts';
export { KubVaultTest } from './KubVaultTest.ts';
