import { boolean, integer, listOf, model, named, secret, type TypeOf, text, word } from 'sarvo_api';

/** Why the token endpoint gave no tokens. */
export const AuthErrorResponse = model({
  error: word,
  errorDescription: named('error_description', text),
  phoneNumber: named('phone_number', text),
  otpSessionId: named('otp_session_id', text),
  otpSmsSessionId: named('otp_sms_session_id', secret(integer)),
  lockedUntil: named('locked_until', text),
  lockedMinutes: named('locked_minutes', integer),
  lockedSeconds: named('locked_seconds', integer),
  permanentLock: named('permanent_lock', boolean),
  /** This very attempt brought the lock about. */
  causedLock: named('caused_lock', boolean),
  deviceLimitReached: named('device_limit_reached', boolean),
});
export type AuthErrorResponse = TypeOf<typeof AuthErrorResponse>;

/** Why a password step outside the token endpoint was refused with status 403. */
export const AccountBlockedErrorResponse = model({
  lockedUntil: text,
  lockedSeconds: integer,
  permanentLock: boolean,
  causedLock: boolean,
});
export type AccountBlockedErrorResponse = TypeOf<typeof AccountBlockedErrorResponse>;

/** Which rules a new password breaks, the most important first: "weakPassword" and its like. */
export const ChangePasswordErrorResponse = model({ errors: listOf(text) });
export type ChangePasswordErrorResponse = TypeOf<typeof ChangePasswordErrorResponse>;
