/*
 * Opens an unblock session and then posts a second identifier to it, so `initSession` has to come
 * first. No session is kept here: the caller holds the id and passes it to `postSecondId`. Both
 * calls run through one `verify`, which turns refusals into the failures of
 * `toVerificationFailure`, such as 409 into `invalidOtp`.
 */
import type { UserSecondIdType } from 'identityapi/common';
import { TIROUnblockAccountApi } from 'identityapi/recovery';
import { IPlatformService } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import type { RecoverySession } from '../../domain/recovery/RecoverySession.ts';
import { verificationOf } from '../verification.ts';

/** The steps by which a customer opens an account that too many wrong passwords have locked. */
export function unblockAccountRepository(di: ServiceLocator) {
  const api = di.get(TIROUnblockAccountApi);
  const verify = verificationOf(di, 'Unexpected error in unblock account repository');
  return {
    initSession: (otpToken: string, username: string) =>
      verify<RecoverySession>(async () => {
        const body = { username, otpToken, deviceId: await di.get(IPlatformService).getDeviceId() };
        // The empty list comes before the spread, so a list in the answer replaces it, and an
        // answer without one still gives callers an array.
        return { allowed2ndIds: [], ...(await api.tiroV2UsersUnblockAccountSessionPost({ body })) };
      }),
    postSecondId: (type: UserSecondIdType, sessionId: string, value: string | undefined) =>
      verify(() =>
        api.tiroV2UsersUnblockAccountSessionSessionIdSecondIdentifierPost({
          sessionId,
          body: { type, value: type === 'none' ? undefined : value },
        }),
      ),
  };
}
