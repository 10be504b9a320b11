import { AccountBlockedErrorResponse } from 'identityapi/errors';
import { UserApi } from 'identityapi/user';
import { err, ok, type Result } from 'neverthrow';
import { SetPasswordFailure } from 'sarvo_auth';
import { brokenRule, toAuthErrorResponse } from 'sarvo_auth/answers';
import type { ServiceLocator } from 'sarvo_core';
import { attemptOnce, errorBody, type HttpError, isUnanswered, type Unanswered } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';

/** For a customer who is signed in. */
export function changePasswordRepository(di: ServiceLocator) {
  const users = di.get(UserApi);
  const logger = di.get(Logger);
  const change = (currentPassword: string, newPassword: string) =>
    attemptOnce<void, SetPasswordFailure>(
      () => users.v2UsersChangePasswordPost({ body: { newPassword, currentPassword } }),
      {
        onHttpError: toFailure,
        unexpected: SetPasswordFailure.unexpected(),
        logger,
        message: 'Unexpected error in change_password repository',
      },
    );
  /** The change without a clear answer, which may count by now. */
  let unclear: { readonly from: string; readonly to: string } | undefined;
  return {
    changePasswordV2: async (
      currentPassword: string,
      newPassword: string,
    ): Promise<Result<void, SetPasswordFailure | Unanswered>> => {
      const changed = await change(currentPassword, newPassword);
      if (changed.isOk()) return changed;
      const isLost = isUnanswered(changed.error);
      const isRepeated = unclear?.from === currentPassword && unclear.to === newPassword;
      if (!isLost && (changed.error.case !== 'forbiden' || !isRepeated)) return changed;
      // Only who knows the password is told that it is no new one.
      const again = await change(newPassword, newPassword);
      if (again.isOk() || again.error.case === 'usedOldPassword') return ok(undefined);
      // A slow back-end may change it yet.
      if (isLost) unclear = { from: currentPassword, to: newPassword };
      // Neither of them counts. To ask each time would lock the account sooner.
      else if (again.error.case === 'forbiden') unclear = undefined;
      // It was not changed, or the account would not be locked.
      if (again.error.case === 'locked') return again;
      // Nothing else says that the old one still counts.
      return isLost && again.error.case === 'forbiden' ? err(SetPasswordFailure.unexpected()) : changed;
    },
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
