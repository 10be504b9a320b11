import type { AuthErrorResponse } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import type { AuthDialogName } from './authDialogs.ts';
import { showAuthDialog } from './showAuthDialog.tsx';

/** Tells the customer why the identity service refused a password. `prefilledInfo` is whom they said to be. */
export function showAuthError(
  core: SarvoCore,
  response: AuthErrorResponse,
  prefilledInfo?: PrefilledInfo,
): Promise<boolean> {
  return showAuthDialog(core, explain(response), prefilledInfo);
}

/** The service names a lock's end with every lock: a refusal without one is about a wrong password. */
export function explain(response: AuthErrorResponse): AuthDialogName {
  if (response.deviceLimitReached) return 'deviceLimit';
  if (response.lockedUntil === undefined) return 'incorrect';
  if (response.causedLock) return response.permanentLock ? 'causedPermanentBlock' : 'causedTemporaryBlock';
  return response.permanentLock ? 'permanentLockAttempt' : 'temporaryLockAttempt';
}
