import type { Result } from 'neverthrow';
import type { Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { CurrentUser } from './CurrentUser.ts';
import type { UserFailure } from './UserFailure.ts';

/** Who the customer is, as the stored session tells it. */
export interface ICurrentUserRepository {
  /** Without the nickname, which `getUser` adds. */
  getCurrentUser(): Promise<CurrentUser | undefined>;
  getUser(): Promise<Result<CurrentUser, UserFailure>>;
  userId(): Promise<string | undefined>;
  isCurrentUserAnonymous(): Promise<boolean>;
  /** An employee of the lender. */
  isInsider(): Promise<boolean>;
  /** Of the PIN or password of the last sign-in; the lock screen draws as many places. */
  getCurrentUserPasswordLength(): Promise<Result<number | undefined, UserFailure>>;
  /** The same now and at every change. */
  passwordLengthStream(): Observable<number | undefined>;
}
export const ICurrentUserRepository = token<ICurrentUserRepository>('ICurrentUserRepository');
