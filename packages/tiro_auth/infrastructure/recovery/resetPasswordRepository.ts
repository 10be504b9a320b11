/*
 * Replaces a forgotten password in three steps. initSession trades the token of a one-time code
 * for a session and the second identifiers it allows, postSecondId proves one of them, and
 * completeSession sets the password and gives a session to sign in with. The first two fail as
 * verifications, the last as a SetPasswordFailure, because there the new password itself may be
 * refused.
 */
import type { UserSecondIdType } from 'identityapi/common';
import { TIROPasswordResetV2Api } from 'identityapi/recovery';
import { IPlatformService } from 'kub_platform';
import { SetPasswordFailure } from 'sarvo_auth';
import { brokenRule } from 'sarvo_auth/answers';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, errorBody, type HttpError } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import type { RecoverySession } from '../../domain/recovery/RecoverySession.ts';
import { toVerificationFailure, verificationOf } from '../verification.ts';

/** The steps by which a customer gets a new password who forgot the old one. */
export function resetPasswordRepository(di: ServiceLocator) {
  const api = di.get(TIROPasswordResetV2Api);
  const verify = verificationOf(di, 'Unexpected error in reset password repository');
  // Asked for at the moment of the call; the first and the last step both send it.
  const getDeviceId = () => di.get(IPlatformService).getDeviceId();
  return {
    initSession: (otpToken: string, username: string) =>
      verify<RecoverySession>(async () => {
        const body = { username, otpToken, deviceId: await getDeviceId() };
        // The empty list comes first so that the reply's own list replaces it.
        return { allowed2ndIds: [], ...(await api.tiroV2UsersResetPasswordSessionPost({ body })) };
      }),
    postSecondId: (type: UserSecondIdType, sessionId: string, value: string | undefined) =>
      verify(
        () =>
          api.tiroV2UsersResetPasswordSessionSessionIdSecondIdentifierPost({
            sessionId,
            body: { type, value: type === 'none' ? undefined : value },
          }),
        // Too many wrong answers; as the first step's answer, the status names a staff account.
        (error) => (error.status === 403 ? Failure('permanentlyBlocked') : toVerificationFailure(error)),
      ),
    /** Gives the session by which the customer signs in. */
    completeSession: (newPassword: string, sessionId: string) =>
      attempt(
        async () => {
          // The id is awaited inside the attempt, so that a failure to get it is handled like one
          // of the call itself.
          const body = { newPassword, deviceId: await getDeviceId() };
          const complete = api.tiroV2UsersResetPasswordSessionSessionIdCompletePost;
          return (await complete({ sessionId, body })).loginSessionId;
        },
        {
          onHttpError: toSetPasswordFailure,
          unexpected: SetPasswordFailure.unexpected(),
          logger: di.get(Logger),
          message: 'Unexpected error in reset password repository',
        },
      ),
  };
}

export type ResetPasswordRepository = ReturnType<typeof resetPasswordRepository>;

/**
 * A refused password comes as 409 here, not as 400. Only then is the body read for the broken
 * rule, and without a known one the failure is invalid. A 400 therefore gives unexpected.
 */
function toSetPasswordFailure(error: HttpError): SetPasswordFailure {
  if (error.status === 429) return SetPasswordFailure.dailyLimitReached();
  // The session is gone, so another password would not help: the customer has to start again from
  // the first step.
  if (error.status === 404) return SetPasswordFailure.sessionExpired();
  if (error.status !== 409) return SetPasswordFailure.unexpected();
  return brokenRule(errorBody(error)) ?? SetPasswordFailure.invalid();
}
