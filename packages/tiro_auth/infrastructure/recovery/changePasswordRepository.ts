import { AccountBlockedErrorResponse } from 'identityapi/errors';
import { UserApi } from 'identityapi/user';
import { SetPasswordFailure } from 'sarvo_auth';
import { brokenRule, toAuthErrorResponse } from 'sarvo_auth/answers';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, errorBody, type HttpError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';

export function changePasswordRepository(di: ServiceLocator) {
  const users = di.get(UserApi);
  const logger = di.get(Logger);
  return {
    /** For a customer who is signed in. */
    changePasswordV2: (currentPassword: string, newPassword: string) =>
      attempt<void, SetPasswordFailure>(
        () => users.v2UsersChangePasswordPost({ body: { newPassword, currentPassword } }),
        {
          onHttpError: toFailure,
          unexpected: SetPasswordFailure.unexpected(),
          logger,
          message: 'Unexpected error in change_password repository',
        },
      ),
  };
}

function toFailure(error: HttpError): SetPasswordFailure {
  const body = errorBody(error);
  switch (error.status) {
    case 400:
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
  return lock.lockedSeconds === undefined
    ? SetPasswordFailure.forbiden()
    : SetPasswordFailure.locked(toAuthErrorResponse(lock));
}
