import { token } from 'sarvo_core';

/** The values that the vault holds for other firms' SDKs. Each name is also the vault's own. */
export type KubVaultType =
  | 'hypervergeReleaseAppId'
  | 'hypervergeDebugAppId'
  | 'hypervergeReleaseAppKey'
  | 'hypervergedebugAppKey'
  | 'finboxApiKeyDebug'
  | 'payooSecretKeyProd'
  | 'trueidAppIdDebug'
  | 'trueidAppIdProd'
  | 'trueidSecretKeyDebug'
  | 'trueidSecretKeyProd';

export interface IKubVault {
  get(slot: KubVaultType): string | null;
}
export const IKubVault = token<IKubVault>('IKubVault');
