import type { AuthErrorResponse, AuthFailure } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import type { AuthDialogName } from './authDialogs.ts';
import { showAuthDialog } from './showAuthDialog.tsx';

/** Tells the customer why they were not signed in. `prefilledInfo` is whom they said to be. */
export function showAuthFailure(
  core: SarvoCore,
  failure: AuthFailure,
  prefilledInfo?: PrefilledInfo,
): Promise<boolean> {
  return showAuthDialog(core, explain(failure), prefilledInfo);
}

export function explain(failure: AuthFailure): AuthDialogName {
  switch (failure.case) {
    case 'unauthorized':
    case 'verificationRequired':
      return failure.authErrorResponse ? explainRefusal(failure.authErrorResponse) : 'unexpectedError';
    case 'userPasswordIsNotValid':
      return 'incorrect';
    case 'reachedMaximumAccountAllowed':
      return 'maximumAccountAllowed';
    case 'sessionNotFoundOrExpired':
      return 'tookTooLong';
    case 'insiderUserUsedForPublicAccount':
    case 'phoneUpdated':
      return failure.case;
    case 'unexpected':
      return 'errorOnOurSide';
    default:
      return 'unexpectedError';
  }
}

/** The service names a lock's end with every lock: a refusal without one is about a wrong password. */
function explainRefusal(response: AuthErrorResponse): AuthDialogName {
  if (response.deviceLimitReached) return 'deviceLimit';
  if (response.lockedUntil === undefined) return 'incorrect';
  if (response.causedLock) return response.permanentLock ? 'causedPermanentBlock' : 'causedTemporaryBlock';
  return response.permanentLock ? 'permanentLockAttempt' : 'temporaryLockAttempt';
}
