import { token } from 'sarvo_core';

/** By what the identity service knows the app. */
export interface IdentityConfig {
  readonly clientId: string;
  readonly clientSecret: string;
  /** Separated by blanks. */
  readonly scope: string;
}
export const IdentityConfig = token<IdentityConfig>('IdentityConfig');
