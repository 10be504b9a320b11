import { type CaseOf, union } from 'sarvo_bloc';
import type { AuthErrorResponse } from './AuthErrorResponse.ts';

/** Why a new password was not taken. */
export const SetPasswordFailure = union('SetPasswordFailure', {
  unexpected: () => ({}),
  forbiden: () => ({}),
  invalid: () => ({}),
  usedOldPassword: () => ({}),
  usedDateOfBirth: () => ({}),
  weakPassword: () => ({}),
  dailyLimitReached: () => ({}),
  /** The journey that the password ends took too long. */
  sessionExpired: () => ({}),
  /** The account is there, but this device can't hold another one. */
  reachedMaximumAccountAllowed: () => ({}),
  locked: (authErrorResponse: AuthErrorResponse) => ({ authErrorResponse }),
});
export type SetPasswordFailure = CaseOf<typeof SetPasswordFailure>;
