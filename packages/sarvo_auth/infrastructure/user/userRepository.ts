/*
 * Builds the user repository from services resolved once, when the factory runs, and shared by the
 * closures below. Identity and claims come from storage, which is read afresh on each call, while
 * account status, logout and deletion go to the back-end through `ask`, which yields a result and
 * not an exception. A sign-out moves from announcing it, through push removal and the back-end
 * call, to clearing local data; the earlier steps need what the last one removes.
 */
import { UserApi } from 'identityapi/user';
import { IPlatformService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import { waitAtMost } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, type HttpError, isNetworkError } from 'sarvo_http';
import { Logger, UserFailure } from 'sarvo_shared_core';
import { AuthFailure } from '../../domain/failures/AuthFailure.ts';
import { getCuid, getPayload, isAccessTokenExpired } from '../../domain/session/accessToken.ts';
import { IPushRegistration } from '../../domain/session/IPushRegistration.ts';
import type { LogoutReason } from '../../domain/session/LogoutReason.ts';
import type { IUserRepository } from '../../domain/user/IUserRepository.ts';
import { AuthorizedSubject } from '../session/AuthorizedSubject.ts';
import { CustomerEntriesToken } from '../session/CustomerEntries.ts';
import { IdentityStorageToken } from '../session/IdentityStorage.ts';

const message = 'Unexpected error in user repository';

export function userRepository(di: ServiceLocator): IUserRepository {
  const storage = di.get(IdentityStorageToken);
  const users = di.get(UserApi);
  const platform = di.get(IPlatformService);
  const entries = di.get(CustomerEntriesToken);
  const authorized = di.get(AuthorizedSubject);
  const logger = di.get(Logger);
  // Every HTTP error ends as the one failure the caller names, whatever its status.
  const ask = <T>(call: () => Promise<T>, whenRefused: UserFailure) =>
    attempt(call, { onHttpError: () => whenRefused, unexpected: UserFailure.unexpected(), logger, message });

  // Looks up one claim in the stored token. Callers should tell the outcomes apart: a failure
  // means there was no token or no readable payload, whereas ok(undefined) means the token was
  // read but holds no string under that name.
  async function claim(name: string): Promise<Result<string | undefined, AuthFailure>> {
    const tokens = await storage.getTokens();
    if (tokens === undefined) return err(AuthFailure.unauthorized());
    const payload = getPayload(tokens);
    if (payload === undefined) {
      // Logged here because this path does not run through `ask`, which is where the logger is
      // otherwise passed on.
      logger.wtf(message);
      return err(AuthFailure.unexpected());
    }
    const value = payload[name];
    return ok(typeof value === 'string' ? value : undefined);
  }

  async function userCuid(): Promise<string | undefined> {
    const tokens = await storage.getTokens();
    return tokens ? getCuid(tokens).unwrapOr(undefined) : '';
  }

  async function endSession(reason: LogoutReason, anonymous: boolean): Promise<void> {
    const tokens = await storage.getTokens();
    // With no usable session there is nobody to sign out at the back-end, so the call is skipped
    // and sign-out goes on locally.
    if (anonymous || tokens === undefined || isAccessTokenExpired(tokens.accessToken)) return;
    const telling = users.usersLogoutPost({ body: { reason, deviceId: await platform.getDeviceId() } });
    await waitAtMost(3000, telling);
  }

  // Deletion first, then the logout call. A second deletion is sent just when the first got no
  // reply: if that one answers 404, the account went with the first request and the step succeeds,
  // while a 503 is thrown on and reaches `userLogout` as a failure.
  async function deleteAccount(anonymous: boolean): Promise<void> {
    await users.usersDelete().catch((error) => {
      // An error that carries a response proves the back-end answered, so repeating the request
      // would add nothing.
      if (!isNetworkError(error) || error.response) throw error;
      // The reply may have got lost: then the back-end no longer knows who asks again.
      return users.usersDelete().catch(unlessUnknown);
    });
    // The session may have ended with the account.
    await endSession('userDisabling', anonymous).catch(() => undefined);
  }

  return {
    async currentUser() {
      const user = await storage.getIdentity();
      return user ? ok(user) : err(UserFailure.notFound());
    },
    getUsername: () => claim('qzdusername'),
    getAccessLevel: () => claim('qzdaccesslevel'),
    userCuid,
    isExistingUser: async () => (await userCuid()) !== undefined,

    getAccountStatus: () =>
      ask(async () => {
        const status = await users.usersAccountStatusGet();
        const { mustChangeUsername = false, mustChangePassword = false } = status;
        return {
          mustChangeUsername,
          mustChangePassword,
          mustChangeSecondIdentifier: status.mustChangeSecondIdentifier ?? false,
        };
      }, UserFailure.unexpected()),

    async userLogout(reason, { anonymous = false } = {}) {
      // Comes first so that listeners learn of the sign-out before any of the waits below.
      authorized.next(false);
      // Only the session may do so: afterwards, the next customer would get this one's messages.
      await waitAtMost(3000, di.getIfRegistered(IPushRegistration)?.remove() ?? Promise.resolve());
      // Deletion and plain logout share this path; an error from either becomes a value here,
      // which lets the lines below run.
      const outcome = await ask(
        () => (reason === 'userDisabling' ? deleteAccount(anonymous) : endSession(reason, anonymous)),
        UserFailure.unexpected('zud error'),
      );
      // Runs whatever the outcome, so the device does not keep the customer's data after a failed
      // call. Moving it up would take away the tokens `endSession` needs.
      await Promise.all([storage.clear(), entries.empty()]);
      return outcome;
    },
  };
}

/** During a sign-out, a session that is no longer taken has its calls cancelled. */
function unlessUnknown(error: HttpError): void {
  // A cancelled call or a 404 on the repeated deletion counts as success; another error, such as a
  // 500, goes on to the caller.
  if (error.kind !== 'cancel' && error.status !== 404) throw error;
}
