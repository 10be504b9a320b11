/*
 * Leads a customer through a back-end session that ends with a new phone number. initSession opens
 * it, and its result tells whether the customer must first sign in by user name, second identifier
 * and password, or may go straight to the new number. Then postNewPhoneNumber and verifyOtp finish
 * the change, and the tokens are refreshed once it holds. The session id from the first step goes
 * into each later one. The steps share the failures of verificationOf, except postPassword, which
 * has its own.
 */
import { ChangePhoneNumberApi } from 'identityapi/changePhone';
import type { UserSecondIdType } from 'identityapi/common';
import { AccountBlockedErrorResponse } from 'identityapi/errors';
import { IPlatformService } from 'kub_platform';
import { AuthFailure, IIdentityRepository } from 'sarvo_auth';
import { toAuthErrorResponse } from 'sarvo_auth/answers';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus, errorBody, type HttpError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { verificationOf } from '../verification.ts';

const message = 'Unexpected error in ChangePhoneRepository';

/** The steps of a change of the phone number, in their order. */
export function changePhoneRepository(di: ServiceLocator) {
  const api = di.get(ChangePhoneNumberApi);
  const verify = verificationOf(di, message);
  return {
    initSession: () => verify(() => api.v2UsersChangePhoneNumberSessionPost()),
    /** Takes a phone number, too. */
    postUsername: (sessionId: string, username: string) =>
      verify(async () => {
        const body = { phoneNumber: username, deviceId: await di.get(IPlatformService).getDeviceId() };
        // The method is called without its object here and in the steps below, so it must not
        // depend on `this`.
        const step = api.usersChangePhoneNumberSessionSessionIdLoginPhoneNumberPost;
        // The list is always there for the caller, empty if the reply leaves it out.
        const { available2ndIds = [], ...reply } = await step({ sessionId, body });
        return { available2ndIds, ...reply };
      }),
    /** Gives the length of the password that comes next. */
    postSecondId: (sessionId: string, type: UserSecondIdType, value: string | undefined) =>
      verify(async () => {
        // The type none carries no value, so whatever was passed is left out of the body.
        const body = { type, value: type === 'none' ? undefined : value };
        const step = api.usersChangePhoneNumberSessionSessionIdLoginSecondIdVerificationPost;
        return (await step({ sessionId, body })).passwordLength;
      }),
    // Does not go through verify, because a wrong password or a lock has to reach the caller as an
    // AuthFailure, with the details of the lock.
    postPassword: (password: string, sessionId: string) =>
      attempt(
        () =>
          api.usersChangePhoneNumberSessionV2SessionIdLoginPasswordPost({ sessionId, body: { password } }),
        {
          onHttpError: toPasswordFailure,
          unexpected: AuthFailure.unexpected(),
          logger: di.get(Logger),
          message,
        },
      ),
    /** Has a one-time code sent to the new number. */
    postNewPhoneNumber: (phoneNumber: string, sessionId: string) =>
      verify(() =>
        api.usersChangePhoneNumberSessionSessionIdNewPhoneNumberPost({ sessionId, body: { phoneNumber } }),
      ),
    /** `hasExtraStep`: the customer may have to take a selfie before the change holds. Gives whether it does. */
    async verifyOtp(otp: string, hasExtraStep: boolean, sessionId: string) {
      const call = { sessionId, body: { otp } };
      // Three outcomes: true when the number is changed, false when the code was right but the
      // extra step is still to come, and a failure when the code was refused. Only true leads to a
      // refresh of the tokens.
      const isChanged = await verify(async () => {
        if (hasExtraStep) {
          const step = api.v2UsersChangePhoneNumberSessionSessionIdNewPhoneNumberOtpVerificationPost;
          return !(await step(call)).extraStepToComplete;
        }
        // This route has no extra step to report, so an answer without an error means that the
        // change holds.
        await api.usersChangePhoneNumberSessionSessionIdNewPhoneNumberOtpVerificationPost(call);
        return true;
      });
      // The tokens still tell the old number. Should this fail, the next refresh puts it right.
      if (isChanged.unwrapOr(false)) await di.get(IIdentityRepository).refreshToken({ updateClaims: true });
      // The outcome of the refresh is not read, so the caller learns only about the code.
      return isChanged;
    },
  };
}

export type ChangePhoneRepository = ReturnType<typeof changePhoneRepository>;

/**
 * 403 is not listed, since its meaning depends on the body; one without a body falls through to
 * unexpected.
 */
const byPasswordStatus = byStatus(
  {
    400: AuthFailure.userPasswordIsNotValid(),
    404: AuthFailure.sessionNotFoundOrExpired(),
    409: AuthFailure.otpInvalid(),
    429: AuthFailure.requestTimedOut(),
  },
  AuthFailure.unexpected(),
);

function toPasswordFailure(error: HttpError): AuthFailure {
  const body = errorBody(error);
  if (error.status !== 403 || body === undefined) return byPasswordStatus(error);
  const lock = AccountBlockedErrorResponse.fromJson(body);
  // A 403 with {} gives userAccessForbiden; one with lockedSeconds of 9 gives unauthorized, which
  // carries the lock.
  return lock.lockedSeconds === undefined
    ? AuthFailure.userAccessForbiden()
    : AuthFailure.unauthorized(toAuthErrorResponse(lock));
}
