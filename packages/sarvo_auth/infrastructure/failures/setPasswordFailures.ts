import { ChangePasswordErrorResponse } from 'identityapi/errors';
import { SetPasswordFailure } from '../../domain/failures/SetPasswordFailure.ts';

/** Which rule a refused password broke; none where the back-end names none. Only the first one counts. */
export function brokenRule(body: unknown): SetPasswordFailure | undefined {
  const [rule] = (body === undefined ? undefined : ChangePasswordErrorResponse.fromJson(body).errors) ?? [];
  switch (rule) {
    case undefined:
      return undefined;
    case 'usedOldPassword':
    case 'usedDateOfBirth':
    case 'weakPassword':
      return SetPasswordFailure[rule]();
    default:
      return SetPasswordFailure.invalid();
  }
}
