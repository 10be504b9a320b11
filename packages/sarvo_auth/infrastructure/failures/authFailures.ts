/*
 * Translates refusals of the identity service into the failures of the domain. The connection is
 * judged first, then the status, then the error code in the body, and only an unknown code falls
 * back on the status again. The details of a lock go along with the failures that have room for
 * them.
 */
import { type AccountBlockedErrorResponse, AuthErrorResponse as AuthErrorBody } from 'identityapi/errors';
import { errorBody, type HttpError, isConnectionLost } from 'sarvo_http';
import { now } from 'sarvo_shared_core';
import { AuthErrorResponse } from '../../domain/failures/AuthErrorResponse.ts';
import { AuthFailure } from '../../domain/failures/AuthFailure.ts';

/** What a call to the token endpoint failed for. */
export function toAuthFailure(error: HttpError): AuthFailure {
  if (isConnectionLost(error)) return AuthFailure.requestTimedOut();
  // Stops here before the body is parsed, so a known code under another status, such as 401, stays
  // unexpected.
  if (error.status !== 400 && error.status !== 403) return AuthFailure.unexpected();
  const json = errorBody(error);
  const body = json === undefined ? undefined : AuthErrorBody.fromJson(json);
  // A known code wins over the status: a 403 with 'otp_rate_limited' is about attempts, not about
  // an insider.
  const known = authErrorToAuthFailure(body);
  if (known) return known;
  return error.status === 403
    ? AuthFailure.insiderUserUsedForPublicAccount()
    : AuthFailure.unauthorized(body && toAuthErrorResponse(body));
}

/** None for an error that it doesn't know. */
export function authErrorToAuthFailure(body: AuthErrorBody | undefined): AuthFailure | undefined {
  // A case that matches proves that there is a body, so the branches use it without a check.
  switch (body?.error) {
    case 'otp_verification_fails':
      return AuthFailure.otpInvalid();
    case 'otp_rate_limited':
      return AuthFailure.otpAttemptsExceeded();
    case 'invalid_grant':
      return body.deviceLimitReached
        ? AuthFailure.reachedMaximumAccountAllowed()
        : AuthFailure.unauthorized(toAuthErrorResponse(body));
    case 'refresh_token_invalid__old_device_used':
      return AuthFailure.unauthorized(toAuthErrorResponse(body));
    case 'otp_verification_required':
      return AuthFailure.verificationRequired(toAuthErrorResponse(body));
    case 'phone_updated':
      return AuthFailure.phoneUpdated(toAuthErrorResponse(body));
    default:
      return undefined;
  }
}

/** The end of a lock is counted by the device's clock: the two may differ, and the customer sees this one. */
export function toAuthErrorResponse(body: AuthErrorBody | AccountBlockedErrorResponse): AuthErrorResponse {
  const { lockedUntil, lockedSeconds, permanentLock = false, causedLock = false } = body;
  // Both fields must be there, but only the seconds count: 300 read at 10:00 gives 10:05, whatever
  // end the body names.
  const isLocked = lockedUntil !== undefined && lockedSeconds !== undefined;
  // The `in` checks are needed because the two kinds of body don't share these fields.
  return AuthErrorResponse({
    phoneNumber: 'phoneNumber' in body ? body.phoneNumber : undefined,
    otpSessionId: 'otpSessionId' in body ? body.otpSessionId : undefined,
    lockedUntil: isLocked ? now().add({ seconds: lockedSeconds }) : undefined,
    permanentLock,
    causedLock,
    deviceLimitReached: 'deviceLimitReached' in body && body.deviceLimitReached === true,
    unlockedWithBiometric: false,
  });
}
