/*
 * Carries out a change of phone number as separate calls to the identity service, tied together by
 * the session id that the caller passes to each step after the first. Nothing is remembered here
 * between the steps. Most of them run through one private helper, which turns errors into
 * verification failures; the password step has a mapping of its own, since it answers with an
 * AuthFailure. Once the last step reports the number as changed, the tokens of the current session
 * are refreshed.
 */
import type { ChangePhoneNumberApi, StartChangePhoneNumberSessionResponse } from 'identityapi/changePhone';
import type { UserSecondIdType } from 'identityapi/common';
import { AccountBlockedErrorResponse } from 'identityapi/errors';
import type { IPlatformService } from 'kub_platform';
import type { Result } from 'neverthrow';
import { attempt, byStatus, errorBody, type HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type {
  IChangePhoneRepository,
  LoginPhoneNumberResponse,
} from '../../domain/changePhone/IChangePhoneRepository.ts';
import { AuthFailure } from '../../domain/failures/AuthFailure.ts';
import type { UserVerificationFailure } from '../../domain/failures/UserVerificationFailure.ts';
import type { IIdentityRepository } from '../../domain/session/IIdentityRepository.ts';
import { toAuthErrorResponse } from '../failures/authFailures.ts';
import { toVerificationFailure, unexpectedVerification } from '../failures/verificationFailures.ts';

interface ChangePhoneOptions {
  readonly api: ChangePhoneNumberApi;
  readonly identity: IIdentityRepository;
  readonly platform: IPlatformService;
  readonly logger: Logger;
}

type Verified<T = void> = Promise<Result<T, UserVerificationFailure>>;

const message = 'Unexpected error in ChangePhoneRepository';

export class ChangePhoneRepository implements IChangePhoneRepository {
  readonly #options: ChangePhoneOptions;

  constructor(options: ChangePhoneOptions) {
    this.#options = options;
  }

  initSession(): Verified<StartChangePhoneNumberSessionResponse> {
    return this.#verify((api) => api.v2UsersChangePhoneNumberSessionPost());
  }

  /**
   * The device id is fetched inside the callback, so that an error from the platform ends up as a
   * failure in the same way as one from the call.
   */
  postUsername(sessionId: string, username: string): Verified<LoginPhoneNumberResponse> {
    return this.#verify(async (api) => {
      const deviceId = await this.#options.platform.getDeviceId();
      const body = { phoneNumber: username, deviceId };
      const reply = await api.usersChangePhoneNumberSessionSessionIdLoginPhoneNumberPost({ sessionId, body });
      // The empty list stands first, so a list in the reply replaces it and a reply without one
      // still gives callers something to iterate over.
      return { available2ndIds: [], ...reply };
    });
  }

  postSecondId(
    sessionId: string,
    type: UserSecondIdType,
    value: string | undefined,
  ): Verified<number | undefined> {
    return this.#verify(async (api) => {
      // For type 'none' a value is dropped even if the caller gave one.
      const body = { type, value: type === 'none' ? undefined : value };
      const step = api.usersChangePhoneNumberSessionSessionIdLoginSecondIdVerificationPost;
      return (await step({ sessionId, body })).passwordLength;
    });
  }

  postPassword(password: string, sessionId: string): Promise<Result<void, AuthFailure>> {
    const { api, logger } = this.#options;
    return attempt(
      () => api.usersChangePhoneNumberSessionV2SessionIdLoginPasswordPost({ sessionId, body: { password } }),
      { onHttpError: toPasswordFailure, unexpected: AuthFailure.unexpected(), logger, message },
    );
  }

  postNewPhoneNumber(phoneNumber: string, sessionId: string): Verified {
    return this.#verify((api) =>
      api.usersChangePhoneNumberSessionSessionIdNewPhoneNumberPost({ sessionId, body: { phoneNumber } }),
    );
  }

  /**
   * Gives true once the number is changed and false while another step remains. With
   * `hasExtraStep` the reply decides: `extraStepToComplete` set gives false, and leaving it out
   * gives true. Without it, a call that succeeds is proof enough.
   */
  async verifyOtp(otp: string, hasExtraStep: boolean, sessionId: string): Verified<boolean> {
    const call = { sessionId, body: { otp } };
    const isChanged = await this.#verify(async (api) => {
      if (hasExtraStep) {
        const step = api.v2UsersChangePhoneNumberSessionSessionIdNewPhoneNumberOtpVerificationPost;
        return !(await step(call)).extraStepToComplete;
      }
      await api.usersChangePhoneNumberSessionSessionIdNewPhoneNumberOtpVerificationPost(call);
      return true;
    });
    // The tokens still tell the old number. Should this fail, the next refresh puts it right.
    if (isChanged.unwrapOr(false)) await this.#options.identity.refreshToken({ updateClaims: true });
    // The outcome of the refresh is not looked at, so the caller learns only how the verification
    // went.
    return isChanged;
  }

  /**
   * Takes the call as a function, so that it starts inside `attempt` and what it throws becomes a
   * failure there.
   */
  #verify<T>(call: (api: ChangePhoneNumberApi) => Promise<T>): Verified<T> {
    const { api, logger } = this.#options;
    return attempt(() => call(api), {
      onHttpError: toVerificationFailure,
      unexpected: unexpectedVerification,
      logger,
      message,
    });
  }
}

/**
 * Holds no entry for 403, which needs the body to be understood and is dealt with below.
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

/**
 * A 403 with a body tells a lock from a plain refusal: with `lockedSeconds` present, even 0, the
 * failure carries the details of the lock. A 403 without a body falls through to the table and
 * comes out as unexpected.
 */
function toPasswordFailure(error: HttpError): AuthFailure {
  const body = errorBody(error);
  if (error.status !== 403 || body === undefined) return byPasswordStatus(error);
  const lock = AccountBlockedErrorResponse.fromJson(body);
  return lock.lockedSeconds === undefined
    ? AuthFailure.userAccessForbiden()
    : AuthFailure.unauthorized(toAuthErrorResponse(lock));
}
