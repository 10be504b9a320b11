import type { Result } from 'neverthrow';
import type { AuthFailure } from 'sarvo_auth';
import { epochMilliseconds } from 'sarvo_shared_core';

/** For how many more milliseconds the account stays locked after a refused password. None without a lock that ends. */
export function timeToBlock(result: Result<unknown, AuthFailure>): number | undefined {
  if (result.isOk() || result.error.case !== 'unauthorized') return undefined;
  const { lockedUntil, permanentLock } = result.error.authErrorResponse ?? {};
  // The service names an end for those that have none, too.
  return lockedUntil && !permanentLock ? epochMilliseconds(lockedUntil) - Date.now() : undefined;
}
