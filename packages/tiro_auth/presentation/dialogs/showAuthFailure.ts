import type { AuthErrorResponse, AuthFailure } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { type BegunStore, BegunStoreToken } from 'sarvo_shared';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import type { AuthDialogName } from './authDialogs.ts';
import { showAuthDialog } from './showAuthDialog.tsx';

/** Tells the customer why they were not signed in. `prefilledInfo` is whom they said to be. */
export async function showAuthFailure(
  core: SarvoCore,
  failure: AuthFailure,
  prefilledInfo?: PrefilledInfo,
): Promise<boolean> {
  const name = explain(failure);
  const isNew = name === 'incorrect' && (await mayHaveNewPassword(core.di.get(BegunStoreToken)));
  return showAuthDialog(core, isNew ? 'incorrectSinceChange' : name, prefilledInfo);
}

/** In milliseconds. By then they know their new password, or that it is still the old one. */
const longestDoubt = 7 * 24 * 60 * 60_000;

/** Whether this customer has changed it lately, perhaps in an app that was closed before the answer came. */
async function mayHaveNewPassword(store: BegunStore): Promise<boolean> {
  const change = await store.find(
    ({ kind, end, at }) => kind === 'password' && end !== 'notDone' && Date.now() - at < longestDoubt,
  );
  // That nobody knows need not be told once more.
  if (change) await store.read(change);
  return change !== undefined;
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
