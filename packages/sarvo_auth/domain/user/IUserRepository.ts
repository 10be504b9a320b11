import type { Result } from 'neverthrow';
import type { CurrentUser, UserFailure } from 'sarvo_shared_core';
import type { AuthFailure } from '../failures/AuthFailure.ts';
import type { LogoutReason } from '../session/LogoutReason.ts';

/** What the back-end wants the customer to change at the next occasion. */
export interface AccountStatus {
  readonly mustChangeUsername: boolean;
  readonly mustChangePassword: boolean;
  readonly mustChangeSecondIdentifier: boolean;
}

interface LogoutOptions {
  /** Nobody was signed in: the identity service has no session to end. */
  readonly anonymous?: boolean;
}

export interface IUserRepository {
  currentUser(): Promise<Result<CurrentUser, UserFailure>>;
  getUsername(): Promise<Result<string | undefined, AuthFailure>>;
  getAccessLevel(): Promise<Result<string | undefined, AuthFailure>>;
  /** The customer number; the empty text without a session. */
  userCuid(): Promise<string | undefined>;
  /** Whether the customer has a number. Without a session it is taken for granted. */
  isExistingUser(): Promise<boolean>;
  getAccountStatus(): Promise<Result<AccountStatus, UserFailure>>;
  /** Ends the session and empties the device's stores, whatever the identity service answers. */
  userLogout(reason: LogoutReason, options?: LogoutOptions): Promise<Result<void, UserFailure>>;
}
