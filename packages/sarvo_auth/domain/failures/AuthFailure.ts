/*
 * Lists the ways a sign-in can fail as the cases of one union. Three of them can carry what the
 * identity service answered; the others have no data.
 */
import { type CaseOf, union } from 'sarvo_bloc';
import type { AuthErrorResponse } from './AuthErrorResponse.ts';

/**
 * The response is optional, so whoever handles these cases must manage without it.
 */
const withResponse = (authErrorResponse?: AuthErrorResponse) => ({ authErrorResponse });

/** Why someone was not signed in. */
export const AuthFailure = union('AuthFailure', {
  userPasswordIsNotValid: () => ({}),
  userAccessForbiden: () => ({}),
  otpInvalid: () => ({}),
  otpAttemptsExceeded: () => ({}),
  unexpected: () => ({}),
  unauthorized: withResponse,
  verificationRequired: withResponse,
  phoneUpdated: withResponse,
  sessionNotFoundOrExpired: () => ({}),
  requestTimedOut: () => ({}),
  insiderUserUsedForPublicAccount: () => ({}),
  reachedMaximumAccountAllowed: () => ({}),
});
export type AuthFailure = CaseOf<typeof AuthFailure>;
