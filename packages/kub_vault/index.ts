export { IKubVault, KubVaultType } from './IKubVault.ts';
