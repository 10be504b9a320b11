/*
 * Resets a forgotten password in three steps: open a session with a proven code, confirm a second
 * identifier, set the new password. The session id from the first step goes into the other two.
 * The first two steps share `#verify` and report verification failures, while the last has
 * failures about passwords.
 */
import type { UserSecondIdType } from 'identityapi/common';
import type { TIROPasswordResetV2Api } from 'identityapi/recovery';
import type { IPlatformService } from 'kub_platform';
import type { Result } from 'neverthrow';
import { attempt, errorBody, type HttpError } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import { SetPasswordFailure } from '../../domain/failures/SetPasswordFailure.ts';
import type { UserVerificationFailure } from '../../domain/failures/UserVerificationFailure.ts';
import type {
  IResetPasswordRepository,
  ResetPasswordSessionResponseV2,
} from '../../domain/recovery/IResetPasswordRepository.ts';
import { brokenRule } from '../failures/setPasswordFailures.ts';
import { toVerificationFailure, unexpectedVerification } from '../failures/verificationFailures.ts';

type Verified<T> = Promise<Result<T, UserVerificationFailure>>;

const message = 'Unexpected error in reset password repository';

export class ResetPasswordRepository implements IResetPasswordRepository {
  readonly #api: TIROPasswordResetV2Api;
  readonly #platform: IPlatformService;
  readonly #logger: Logger;

  constructor(api: TIROPasswordResetV2Api, platform: IPlatformService, logger: Logger) {
    this.#api = api;
    this.#platform = platform;
    this.#logger = logger;
  }

  initSession(otpToken: string, username: string): Verified<ResetPasswordSessionResponseV2> {
    return this.#verify(async () => {
      const deviceId = await this.#platform.getDeviceId();
      const body = { username, otpToken, deviceId };
      const reply = await this.#api.tiroV2UsersResetPasswordSessionPost({ body });
      // The defaults come first, so the fields of the reply replace them. Without a list in the
      // reply, callers get an empty one and can go through it unchecked.
      return { sessionId: '', allowed2ndIds: [], ...reply };
    }, toVerificationFailure);
  }

  /**
   * With the type 'none' there is nothing to confirm: a `value` that was passed anyway is left out
   * of the request.
   */
  postSecondId(type: UserSecondIdType, sessionId: string, value: string | undefined): Verified<void> {
    return this.#verify(
      () =>
        this.#api.tiroV2UsersResetPasswordSessionSessionIdSecondIdentifierPost({
          sessionId,
          body: { type, value: type === 'none' ? undefined : value },
        }),
      // Too many wrong answers; as the first step's answer, the status names a staff account.
      (error) => (error.status === 403 ? Failure('permanentlyBlocked') : toVerificationFailure(error)),
    );
  }

  /**
   * On success gives the `loginSessionId` of the reply, which may be `undefined` even though the
   * password was set.
   */
  completeSession(
    newPassword: string,
    sessionId: string,
  ): Promise<Result<string | undefined, SetPasswordFailure>> {
    const complete = async () => {
      const deviceId = await this.#platform.getDeviceId();
      const body = { newPassword, deviceId };
      const reply = await this.#api.tiroV2UsersResetPasswordSessionSessionIdCompletePost({ sessionId, body });
      return reply.loginSessionId;
    };
    return attempt(complete, {
      onHttpError: toSetPasswordFailure,
      unexpected: SetPasswordFailure.unexpected(),
      logger: this.#logger,
      message,
    });
  }

  /**
   * The translation is a parameter because the steps read one status differently: 403 is
   * 'insiderUserUsedForPublicAccount' for the first and 'permanentlyBlocked' for the second.
   */
  #verify<T>(
    call: () => Promise<T>,
    onHttpError: (error: HttpError) => UserVerificationFailure,
  ): Verified<T> {
    return attempt(call, { onHttpError, unexpected: unexpectedVerification, logger: this.#logger, message });
  }
}

/**
 * Only a 409 has its body read, since that is where the broken password rule is named. If
 * `brokenRule` finds none it knows, the answer is `invalid`. Here 429 means the daily limit and
 * 404 an expired session, and any other status is `unexpected`.
 */
function toSetPasswordFailure(error: HttpError): SetPasswordFailure {
  if (error.status === 429) return SetPasswordFailure.dailyLimitReached();
  if (error.status === 404) return SetPasswordFailure.sessionExpired();
  if (error.status !== 409) return SetPasswordFailure.unexpected();
  return brokenRule(errorBody(error)) ?? SetPasswordFailure.invalid();
}
