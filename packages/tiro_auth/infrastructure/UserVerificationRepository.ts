import type { AuthenticationStartResponse } from 'identityapi/authentication';
import type { UserSecondIdType } from 'identityapi/common';
import type {
  SecondIdentifierVerificationResponse,
  UsernameVerificationSessionApi,
  UsernameVerificationSessionOtpResponse,
  UsernameVerificationV2Api,
} from 'identityapi/usernameVerification';
import type { IPlatformService } from 'kub_platform';
import type { Result } from 'neverthrow';
import type { UserVerificationFailure } from 'sarvo_auth';
import { toStartFailure, toVerificationFailure } from 'sarvo_auth/answers';
import { attempt } from 'sarvo_http';
import { Failure, type IFeatureFlagRepository, type Logger } from 'sarvo_shared_core';

interface VerificationOptions {
  readonly api: UsernameVerificationSessionApi;
  /** Answers in place of the other where prospects are handled the new way. */
  readonly newApi: UsernameVerificationV2Api;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly platform: Pick<IPlatformService, 'getDeviceId'>;
  readonly logger: Logger;
}

const unexpected: UserVerificationFailure = Failure('unexpected');

/** The session in which someone proves that a phone number is theirs, to register or to sign in. */
export class UserVerificationRepository {
  readonly #options: VerificationOptions;

  constructor(options: VerificationOptions) {
    this.#options = options;
  }

  /** Gives a `loginSessionId` when only the password is missing, else the `sessionId` of the steps below. */
  usernameVerificationInit(
    username: string,
  ): Promise<Result<AuthenticationStartResponse, UserVerificationFailure>> {
    const { api, newApi, platform } = this.#options;
    return this.#attempt(async () => {
      const body = { username, deviceId: await platform.getDeviceId() };
      return this.#isNew
        ? newApi.v2UsersUsernameVerificationPost({ body })
        : api.usersUsernameVerificationSessionPost({ body });
    }, toStartFailure);
  }

  usernameVerifyWithOtp(
    token: string,
    sessionId: string,
  ): Promise<Result<UsernameVerificationSessionOtpResponse, UserVerificationFailure>> {
    const { api, newApi } = this.#options;
    const step = { sessionId, body: { otp: token } };
    return this.#attempt(
      () =>
        this.#isNew
          ? newApi.v2UsersUsernameVerificationSessionIdOtpVerificationPost(step)
          : api.usersUsernameVerificationSessionSessionIdOtpVerificationPost(step),
      toVerificationFailure,
    );
  }

  /** Gives the session in which only the password is missing. */
  usernameVerify2ndId(
    type: UserSecondIdType,
    sessionId: string,
    value: string,
  ): Promise<Result<SecondIdentifierVerificationResponse, UserVerificationFailure>> {
    const { api, newApi } = this.#options;
    const step = { sessionId, body: { type, value: type === 'none' ? undefined : value } };
    return this.#attempt(
      () =>
        this.#isNew
          ? newApi.v2UsersUsernameVerificationSessionIdSecondIdVerificationPost(step)
          : api.usersUsernameVerificationSessionSessionIdSecondIdVerificationPost(step),
      toVerificationFailure,
    );
  }

  get #isNew(): boolean {
    return this.#options.flags.isEnabledCached('f_78513_updated_prospect_handling');
  }

  #attempt<T>(call: () => Promise<T>, onHttpError: typeof toVerificationFailure) {
    const { logger } = this.#options;
    const message = 'Unexpected error in user_verification repository';
    return attempt(call, { onHttpError, unexpected, logger, message });
  }
}
