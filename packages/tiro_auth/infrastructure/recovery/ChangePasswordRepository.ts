/*
 * Sends a signed-in customer's old and new password to the back-end and turns a refusal into a
 * SetPasswordFailure. An HTTP error goes through toFailure, which decides by status, and a 403
 * that has a body goes on to toLock, which tells a lock from a wrong password.
 */
import { AccountBlockedErrorResponse } from 'identityapi/errors';
import type { UserApi } from 'identityapi/user';
import type { Result } from 'neverthrow';
import { SetPasswordFailure } from 'sarvo_auth';
import { brokenRule, toAuthErrorResponse } from 'sarvo_auth/answers';
import { attempt, errorBody, type HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';

export class ChangePasswordRepository {
  readonly #users: UserApi;
  readonly #logger: Logger;

  constructor(users: UserApi, logger: Logger) {
    this.#users = users;
    this.#logger = logger;
  }

  /** For a customer who is signed in. */
  changePasswordV2(currentPassword: string, newPassword: string): Promise<Result<void, SetPasswordFailure>> {
    return attempt(() => this.#users.v2UsersChangePasswordPost({ body: { newPassword, currentPassword } }), {
      onHttpError: toFailure,
      unexpected: SetPasswordFailure.unexpected(),
      logger: this.#logger,
      message: 'Unexpected error in change_password repository',
    });
  }
}

function toFailure(error: HttpError): SetPasswordFailure {
  const body = errorBody(error);
  switch (error.status) {
    case 400:
      // The broken rule named in the body is told if brokenRule finds one, otherwise just that the
      // new password is invalid.
      return brokenRule(body) ?? SetPasswordFailure.invalid();
    case 403:
      return body === undefined ? SetPasswordFailure.invalid() : toLock(body);
    case 429:
      return SetPasswordFailure.dailyLimitReached();
    default:
      return SetPasswordFailure.unexpected();
  }
}

/** Without a lock, it was the current password that was wrong. */
function toLock(body: unknown): SetPasswordFailure {
  const lock = AccountBlockedErrorResponse.fromJson(body);
  // Only undefined means that there is no lock: a body of {} gives forbiden, while lockedSeconds
  // of 300, or even 0, gives locked.
  return lock.lockedSeconds === undefined
    ? SetPasswordFailure.forbiden()
    : SetPasswordFailure.locked(toAuthErrorResponse(lock));
}
