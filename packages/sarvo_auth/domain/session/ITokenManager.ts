import { token } from 'sarvo_core';
import type { AuthTokens } from './AuthTokens.ts';

/**
 * The way to the session's tokens. The one named "authorized_token_manager" gives none while the app is locked.
 */
export interface ITokenManager {
  getTokens(): Promise<AuthTokens | undefined>;
  /** Without tokens, it forgets those it has. */
  setTokens(tokens: AuthTokens | undefined): Promise<void>;
}
export const ITokenManager = token<ITokenManager>('ITokenManager');
