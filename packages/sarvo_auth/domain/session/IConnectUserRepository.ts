import type { AuthErrorResponse } from 'identityapi/errors';
import type { AuthResponse } from 'identityapi/token';
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { CurrentUser, UserFailure } from 'sarvo_shared_core';
import type { AuthFailure } from '../failures/AuthFailure.ts';
import type { AuthTokens } from './AuthTokens.ts';

type Connected = Promise<Result<AuthTokens, AuthFailure>>;

interface Credentials {
  readonly username: string;
  readonly password: string;
  readonly otpCode?: string | undefined;
  readonly anonymousUserId?: string | undefined;
}

interface RefreshOptions {
  /** Leave a token alone that is good for another minute. */
  readonly onlyIfInvalid?: boolean;
  /** Have the new token tell what changed of the customer. */
  readonly updateClaims?: boolean;
  readonly updateUserData?: boolean;
}

/** Tokens, or why there are none. */
interface NewSession {
  readonly token?: AuthResponse | undefined;
  readonly tokenError?: AuthErrorResponse | undefined;
}

/** Starts sessions and keeps them alive. A grant that fails leaves the session as it was. */
export interface IConnectUserRepository {
  connectAsAnonymous(): Connected;
  connectWithCredentials(credentials: Credentials): Connected;
  /** For the customer who is signed in and has locked the app. */
  unlockWithPasswordAndId(password: string, customLoginId: string): Connected;
  unlockWithBiometric(): Connected;
  /** With the login session that a verification ended in. */
  loginWithSessionId(password: string, sessionId: string): Connected;
  refreshToken(options?: RefreshOptions): Promise<Result<void, AuthFailure>>;
  /** Asks the identity service, and stores nothing. */
  fetchUserData(): Promise<Result<CurrentUser, UserFailure>>;
  /**
   * Signs a customer in who has just set a password, by the reply to that call.
   * `password` only counts by its length.
   */
  startSession(reply: NewSession, password: string): Promise<Result<void, AuthFailure>>;
  /** Forgets the customer on this device, without a word to the identity service. */
  resetUser(): Promise<void>;
}
export const IConnectUserRepository = token<IConnectUserRepository>('IConnectUserRepository');
