import type { UserSecondIdType } from 'identityapi/common';
import { UsernameVerificationSessionApi, UsernameVerificationV2Api } from 'identityapi/usernameVerification';
import { IPlatformService } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { toStartFailure, verificationOf } from './verification.ts';

/** The session in which someone proves that a phone number is theirs, to register or to sign in. */
export function userVerificationRepository(di: ServiceLocator) {
  const api = di.get(UsernameVerificationSessionApi);
  /** Answers in place of the other where prospects are handled the new way. */
  const newApi = di.get(UsernameVerificationV2Api);
  const isNew = () => di.get(IFeatureFlagRepository).isEnabledCached('f_78513_updated_prospect_handling');
  const verify = verificationOf(di, 'Unexpected error in user_verification repository');
  return {
    /** Gives a `loginSessionId` when only the password is missing, else the `sessionId` of the steps below. */
    usernameVerificationInit: (username: string) =>
      verify(async () => {
        const body = { username, deviceId: await di.get(IPlatformService).getDeviceId() };
        return isNew()
          ? newApi.v2UsersUsernameVerificationPost({ body })
          : api.usersUsernameVerificationSessionPost({ body });
      }, toStartFailure),

    usernameVerifyWithOtp(token: string, sessionId: string) {
      const step = { sessionId, body: { otp: token } };
      return verify(() =>
        isNew()
          ? newApi.v2UsersUsernameVerificationSessionIdOtpVerificationPost(step)
          : api.usersUsernameVerificationSessionSessionIdOtpVerificationPost(step),
      );
    },

    /** Gives the session in which only the password is missing. */
    usernameVerify2ndId(type: UserSecondIdType, sessionId: string, value: string) {
      const step = { sessionId, body: { type, value: type === 'none' ? undefined : value } };
      return verify(() =>
        isNew()
          ? newApi.v2UsersUsernameVerificationSessionIdSecondIdVerificationPost(step)
          : api.usersUsernameVerificationSessionSessionIdSecondIdVerificationPost(step),
      );
    },
  };
}
export type UserVerificationRepository = ReturnType<typeof userVerificationRepository>;
