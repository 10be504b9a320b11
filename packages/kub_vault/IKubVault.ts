import { token } from 'sarvo_core';

/** The values that the vault holds for other firms' SDKs. Each name is also the vault's own. */
export const KubVaultType = [
  'hypervergeReleaseAppId',
  'hypervergeDebugAppId',
  'hypervergeReleaseAppKey',
  'hypervergedebugAppKey',
  'finboxApiKeyDebug',
  'payooSecretKeyProd',
  'trueidAppIdDebug',
  'trueidAppIdProd',
  'trueidSecretKeyDebug',
  'trueidSecretKeyProd',
] as const;
export type KubVaultType = (typeof KubVaultType)[number];

export interface IKubVault {
  get(slot: KubVaultType): string | null;
}
export const IKubVault = token<IKubVault>('IKubVault');
