/*
 * Gives access to the signed-in user, the claims in their token and the account's status, and
 * carries out sign-out and account deletion. Reads go to the identity storage or the token
 * payload, while status, logout and deletion call the back-end through `#attempt`, which turns
 * HTTP errors into a UserFailure. Sign-out depends on its order: subscribers are told first, then
 * push registration and session are ended while the tokens are still stored, and local data is
 * cleared last.
 */
import type { UserApi } from 'identityapi/user';
import type { IPlatformService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import type { Subject } from 'rxjs';
import { waitAtMost } from 'sarvo_bloc';
import { attempt, type HttpError, isNetworkError } from 'sarvo_http';
import { type CurrentUser, type Logger, UserFailure } from 'sarvo_shared_core';
import { AuthFailure } from '../../domain/failures/AuthFailure.ts';
import { getCuid, getPayload, isAccessTokenExpired } from '../../domain/session/accessToken.ts';
import type { IPushRegistration } from '../../domain/session/IPushRegistration.ts';
import type { LogoutReason } from '../../domain/session/LogoutReason.ts';
import type { AccountStatus, IUserRepository, LogoutOptions } from '../../domain/user/IUserRepository.ts';
import type { CustomerEntries } from '../session/CustomerEntries.ts';
import type { IdentityStorage } from '../session/IdentityStorage.ts';

interface UserRepositoryOptions {
  readonly storage: IdentityStorage;
  readonly users: UserApi;
  readonly platform: IPlatformService;
  /**
   * Narrowed to `empty`, the one operation sign-out needs from the entries.
   */
  readonly entries: Pick<CustomerEntries, 'empty'>;
  readonly authorized: Subject<boolean>;
  /**
   * A function, so that the registration is looked up at sign-out and not at construction; it may
   * be absent then.
   */
  readonly pushRegistration: () => IPushRegistration | undefined;
  readonly logger: Logger;
}

const message = 'Unexpected error in user repository';

export class UserRepository implements IUserRepository {
  readonly #options: UserRepositoryOptions;

  constructor(options: UserRepositoryOptions) {
    this.#options = options;
  }

  async currentUser(): Promise<Result<CurrentUser, UserFailure>> {
    const user = await this.#options.storage.getIdentity();
    return user ? ok(user) : err(UserFailure.notFound());
  }

  getUsername = () => this.#claim('qzdusername');
  getAccessLevel = () => this.#claim('qzdaccesslevel');

  async userCuid(): Promise<string | undefined> {
    const tokens = await this.#options.storage.getTokens();
    return tokens ? getCuid(tokens).unwrapOr(undefined) : '';
  }

  async isExistingUser(): Promise<boolean> {
    return (await this.userCuid()) !== undefined;
  }

  getAccountStatus(): Promise<Result<AccountStatus, UserFailure>> {
    // Flags missing from the answer count as false, so a customer is not sent to change something
    // the back-end did not ask for. The third one uses `??`, which turns null into false too.
    return this.#attempt(async () => {
      const status = await this.#options.users.usersAccountStatusGet();
      const { mustChangeUsername = false, mustChangePassword = false } = status;
      return {
        mustChangeUsername,
        mustChangePassword,
        mustChangeSecondIdentifier: status.mustChangeSecondIdentifier ?? false,
      };
    }, UserFailure.unexpected());
  }

  async userLogout(
    reason: LogoutReason,
    { anonymous = false }: LogoutOptions = {},
  ): Promise<Result<void, UserFailure>> {
    const { authorized, storage, entries, pushRegistration } = this.#options;
    // Sent before the first `await`, so subscribers hear of the sign-out without waiting for the
    // network steps below.
    authorized.next(false);
    // Only the session may do so: afterwards, the next customer would get this one's messages.
    await waitAtMost(3000, pushRegistration()?.remove() ?? Promise.resolve());
    // The result is kept and not acted upon yet, since the local clean-up has to follow a refused
    // logout as well.
    const outcome = await this.#attempt(
      () =>
        reason === 'userDisabling' ? this.#deleteAccount(anonymous) : this.#endSession(reason, anonymous),
      UserFailure.unexpected('zud error'),
    );
    // Must come after the calls above: `#endSession` reads the tokens from this storage and would
    // return early if it were already cleared.
    await Promise.all([storage.clear(), entries.empty()]);
    return outcome;
  }

  /**
   * Deletes the account, repeating the request once if no reply came. For example, when the first
   * request succeeds but its answer is lost, the second may get a 404, which `unlessUnknown`
   * accepts as done; a 500 on the second is still thrown and becomes a failure.
   */
  async #deleteAccount(anonymous: boolean): Promise<void> {
    const { users } = this.#options;
    await users.usersDelete().catch((error) => {
      // A reply of any status is a real answer, so it is passed on and not tried again.
      if (!isNetworkError(error) || error.response) throw error;
      // The reply may have got lost: then the back-end no longer knows who asks again.
      return users.usersDelete().catch(unlessUnknown);
    });
    // The session may have ended with the account.
    await this.#endSession('userDisabling', anonymous).catch(() => undefined);
  }

  async #endSession(reason: LogoutReason, anonymous: boolean): Promise<void> {
    const { storage, users, platform } = this.#options;
    const tokens = await storage.getTokens();
    // Nothing is sent for an anonymous user, without tokens or with an expired access token; the
    // method then resolves normally, so sign-out still counts as successful.
    if (anonymous || tokens === undefined || isAccessTokenExpired(tokens.accessToken)) return;
    const telling = users.usersLogoutPost({ body: { reason, deviceId: await platform.getDeviceId() } });
    // The limit of 3000 keeps a silent back-end from holding up the clean-up that follows in
    // `userLogout`.
    await waitAtMost(3000, telling);
  }

  /**
   * Reads one claim from the stored token's payload. No tokens gives `unauthorized` and an
   * unreadable payload gives `unexpected`, but a claim that is absent or not a string is no error:
   * a numeric 3 comes back as ok(undefined), not as '3'.
   */
  async #claim(name: string): Promise<Result<string | undefined, AuthFailure>> {
    const tokens = await this.#options.storage.getTokens();
    if (tokens === undefined) return err(AuthFailure.unauthorized());
    const payload = getPayload(tokens);
    if (payload === undefined) return err(AuthFailure.unexpected());
    const value = payload[name];
    return ok(typeof value === 'string' ? value : undefined);
  }

  /**
   * `whenRefused` covers HTTP errors of every status, so callers cannot tell a 403 from a 500;
   * `unexpected` is handed over separately for what is not an HTTP error.
   */
  #attempt<T>(call: () => Promise<T>, whenRefused: UserFailure): Promise<Result<T, UserFailure>> {
    const { logger } = this.#options;
    const unexpected = UserFailure.unexpected();
    return attempt(call, { onHttpError: () => whenRefused, unexpected, logger, message });
  }
}

/** During a sign-out, a session that is no longer taken has its calls cancelled. */
function unlessUnknown(error: HttpError): void {
  // Swallows the two outcomes that mean the account is already gone and rethrows the rest.
  if (error.kind !== 'cancel' && error.status !== 404) throw error;
}
