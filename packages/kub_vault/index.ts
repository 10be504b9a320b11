export { IKubVault } from './IKubVault.ts';
export { KubVault } from './KubVault.ts';
