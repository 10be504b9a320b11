import { record } from 'sarvo_bloc';
import type { Temporal } from 'temporal-polyfill';

/** What the identity service tells with a refused sign-in. */
export interface AuthErrorResponse {
  readonly phoneNumber?: string | undefined;
  /** Of the one-time code that the customer has to read first. */
  readonly otpSessionId?: string | undefined;
  /** By the device's clock. */
  readonly lockedUntil?: Temporal.PlainDateTime | undefined;
  readonly permanentLock: boolean;
  /** This very attempt brought the lock about. */
  readonly causedLock: boolean;
  /** This device holds as many accounts as it may. */
  readonly deviceLimitReached: boolean;
  /** The customer had used fingerprint or face, not a password. */
  readonly unlockedWithBiometric: boolean;
}

export const AuthErrorResponse = (fields: AuthErrorResponse): AuthErrorResponse =>
  record('AuthErrorResponse', fields);
