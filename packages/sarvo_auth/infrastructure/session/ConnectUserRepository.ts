/*
 * Signs customers and guests in, unlocks the app and renews tokens, and keeps what hangs on the
 * session in step. A sign-in obtains tokens through `grants`, then `#onSignedIn` settles the
 * device's entries, the feature flags, the app lock and the news on `authorized`. An unlock does
 * less: it announces the customer and reloads the flags the first time only. Calls to the back end
 * run inside `attempt`, so a refusal comes back as a failure in a `Result`.
 */
import type { UserApi } from 'identityapi/user';
import type { IPlatformService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import type { Subject } from 'rxjs';
import { copyWith } from 'sarvo_bloc';
import { attempt, byStatus } from 'sarvo_http';
import {
  CurrentUser,
  type IFeatureFlagInitService,
  isGuest,
  type Logger,
  UserFailure,
} from 'sarvo_shared_core';
import type { ApiLocker } from 'tiro_api';
import { AuthFailure } from '../../domain/failures/AuthFailure.ts';
import type { AuthTokens } from '../../domain/session/AuthTokens.ts';
import { isAccessTokenValid } from '../../domain/session/accessToken.ts';
import type {
  Credentials,
  IConnectUserRepository,
  NewSession,
  RefreshOptions,
} from '../../domain/session/IConnectUserRepository.ts';
import type { IdentityConfig } from '../../domain/session/IdentityConfig.ts';
import { authErrorToAuthFailure, toAuthFailure } from '../failures/authFailures.ts';
import type { CustomerEntries } from './CustomerEntries.ts';
import type { IdentityStorage } from './IdentityStorage.ts';
import type { TokenGrants } from './TokenGrants.ts';

interface ConnectUserOptions {
  readonly grants: TokenGrants;
  readonly storage: IdentityStorage;
  readonly entries: Pick<CustomerEntries, 'keepFor'>;
  readonly users: UserApi;
  readonly flags: IFeatureFlagInitService;
  readonly platform: IPlatformService;
  readonly config: IdentityConfig;
  readonly gate: ApiLocker;
  readonly logger: Logger;
  readonly authorized: Subject<boolean>;
}

const message = 'Unexpected error in connect_user repository';

export class ConnectUserRepository implements IConnectUserRepository {
  readonly #options: ConnectUserOptions;
  /**
   * True until the first successful unlock of this instance; later unlocks keep the flags they
   * find.
   */
  #reloadsFlagsOnUnlock = true;

  constructor(options: ConnectUserOptions) {
    this.#options = options;
  }

  connectAsAnonymous(): Promise<Result<AuthTokens, AuthFailure>> {
    return this.#signIn(() => this.#options.grants.startAnonymous());
  }

  connectWithCredentials(credentials: Credentials): Promise<Result<AuthTokens, AuthFailure>> {
    return this.#signIn(() => this.#options.grants.start({ grantType: 'password', ...credentials }));
  }

  loginWithSessionId(password: string, sessionId: string): Promise<Result<AuthTokens, AuthFailure>> {
    return this.#signIn(() =>
      this.#options.grants.start({ grantType: 'password_with_id', customLoginId: sessionId, password }),
    );
  }

  unlockWithPasswordAndId(password: string, customLoginId: string): Promise<Result<AuthTokens, AuthFailure>> {
    return this.#unlock(() =>
      this.#options.grants.start({ grantType: 'password_with_user', customLoginId, password }),
    );
  }

  /**
   * A refresh can end without an error and without tokens. That is no unlock: the flags are reset
   * and the caller gets `unexpected`.
   */
  async unlockWithBiometric(): Promise<Result<AuthTokens, AuthFailure>> {
    const { flags, config } = this.#options;
    const { scope } = config;
    const outcome = await this.#unlock(() =>
      this.#refresh({ scope, biometrics: true, includeCurrentUser: true }),
    );
    if (outcome.isErr()) return err(markBiometric(outcome.error));
    if (outcome.value) return ok(outcome.value);
    await flags.reset();
    return err(AuthFailure.unexpected());
  }

  /**
   * Success does not prove that a new token was fetched: it is also the answer when the gate is
   * already held or the token is still valid. A missing refresh token is an error and resets the
   * flags.
   */
  async refreshToken(options: RefreshOptions = {}): Promise<Result<void, AuthFailure>> {
    const { onlyIfInvalid = false, updateClaims = false, updateUserData = true } = options;
    const { gate, storage, flags, logger } = this.#options;
    // Taking the gate also keeps two refreshes from overlapping: the second finds it held and
    // leaves without touching it.
    if (!gate.block()) {
      logger.i('skipping refreshToken, apiLocker is locked');
      return ok(undefined);
    }
    const outcome = await this.#attempt(async () => {
      const tokens = await storage.getTokens();
      if (!tokens?.refreshToken) return 'noSession';
      // New claims come only with a new token, so `updateClaims` renews even a valid one.
      if (isAccessTokenValid(tokens.accessToken) && !updateClaims) return 'stillValid';
      await this.#refresh({ biometrics: false, updateClaims, includeCurrentUser: updateUserData });
      return 'refreshed';
    });
    // Reached after a refused refresh too, because `#attempt` returns the refusal as a value. An
    // early return above this line would leave the gate held.
    gate.unblock(false);
    const state = outcome.unwrapOr('failed');
    if (state === 'noSession') {
      logger.i('skipping refreshToken, refreshToken is null');
      await flags.reset();
      return err(AuthFailure.unexpected());
    }
    // By default the flags are reloaded even if the token was still valid or the refresh failed.
    // `onlyIfInvalid` skips that for a valid token, and `updateUserData: false` in every case.
    if (updateUserData && !(state === 'stillValid' && onlyIfInvalid)) await this.#reloadFlags();
    return outcome.map(() => undefined);
  }

  fetchUserData(): Promise<Result<CurrentUser, UserFailure>> {
    const { users, logger } = this.#options;
    const unexpected = UserFailure.unexpected();
    return attempt(async () => CurrentUser(await users.usersCurrentGet()), {
      onHttpError: byStatus({ 403: UserFailure.forbiden() }, unexpected),
      unexpected,
      logger,
      message,
    });
  }

  /**
   * Sends only the bad news itself: `true` comes from `#onSignedIn`, and not for a guest.
   */
  async startSession(
    { token, tokenError }: NewSession,
    password: string,
  ): Promise<Result<void, AuthFailure>> {
    const { grants, authorized } = this.#options;
    // Without a token, the reason is taken from `tokenError`: 'otp_rate_limited', for example,
    // becomes `otpAttemptsExceeded`.
    const outcome = token
      ? await this.#signIn(() => grants.keep(token, password))
      : err(authErrorToAuthFailure(tokenError) ?? AuthFailure.unexpected());
    if (outcome.isErr()) authorized.next(false);
    return outcome.map(() => undefined);
  }

  /**
   * Sends nothing on `authorized`; a caller that needs the departure announced must do so itself.
   */
  async resetUser(): Promise<void> {
    await this.#options.storage.reset();
    await this.#options.flags.reset();
  }

  /**
   * `#onSignedIn` runs inside the attempt, so an error it throws makes the whole sign-in fail.
   */
  #signIn(start: () => Promise<AuthTokens>): Promise<Result<AuthTokens, AuthFailure>> {
    return this.#attempt(async () => {
      const tokens = await start();
      await this.#onSignedIn();
      return tokens;
    });
  }

  /**
   * Unlike `#signIn`, it neither settles the entries nor changes the stored app lock. Without
   * tokens it announces nothing and leaves the first reload of the flags for a later unlock.
   */
  async #unlock<T extends AuthTokens | undefined>(start: () => Promise<T>): Promise<Result<T, AuthFailure>> {
    const outcome = await this.#attempt(start);
    if (outcome.isErr() || outcome.value === undefined) return outcome;
    this.#options.authorized.next(true);
    if (this.#reloadsFlagsOnUnlock) {
      this.#reloadsFlagsOnUnlock = false;
      await this.#reloadFlags();
    }
    return outcome;
  }

  async #refresh(form: Parameters<TokenGrants['refresh']>[0]): Promise<AuthTokens | undefined> {
    const { grants, platform, storage } = this.#options;
    const tokens = await grants.refresh({ deviceId: await platform.getDeviceId(), ...form });
    // The login time moves only when tokens arrived.
    if (tokens) await storage.setLoginDateTime();
    return tokens;
  }

  #attempt<T>(call: () => Promise<T>): Promise<Result<T, AuthFailure>> {
    const { logger } = this.#options;
    return attempt(call, {
      onHttpError: toAuthFailure,
      unexpected: AuthFailure.unexpected(),
      logger,
      message,
    });
  }

  /**
   * The order matters. The identity is read from storage, so the tokens must be stored already.
   * `keepFor` comes before the announcement: if the entries belong to customer 'a' and 'b' signs
   * in, they are emptied before anyone hears of 'b'. By then the flags are reloaded and the lock
   * is off as well.
   */
  async #onSignedIn(): Promise<void> {
    const { storage, entries, authorized } = this.#options;
    const user = await storage.getIdentity();
    // A guest counts as no customer: the entries keep their owner, who may still come back to
    // them, and nothing is announced.
    const customerId = user && !isGuest(user) ? user.id : undefined;
    if (customerId) await entries.keepFor(customerId);
    await this.#reloadFlags();
    await storage.setAppLocked(false);
    if (customerId) authorized.next(true);
  }

  /**
   * Flags that fail to load do not undo a sign-in: the error is logged and the flags are reset
   * instead.
   */
  async #reloadFlags(): Promise<void> {
    const { flags, logger } = this.#options;
    try {
      await flags.onUserChanged();
    } catch (error) {
      logger.wtf(message, error);
      await flags.reset();
    }
  }
}

/** The lock screen treats a refusal differently when no password was typed. */
function markBiometric(failure: AuthFailure): AuthFailure {
  // Only an `unauthorized` failure that carries a response can take the mark; others pass
  // unchanged.
  if (failure.case !== 'unauthorized' || !failure.authErrorResponse) return failure;
  return AuthFailure.unauthorized(copyWith(failure.authErrorResponse, { unlockedWithBiometric: true }));
}
