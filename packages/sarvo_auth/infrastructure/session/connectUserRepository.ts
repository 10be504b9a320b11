/*
 * Signs customers and guests in, unlocks the app, renews tokens and resets the session. Tokens
 * come from TokenGrants, which also stores them; the functions here add what must follow: keeping
 * the customer's entries, loading flags, setting the app lock and telling the authorized subject.
 * Sign-ins share signIn and unlocks share unlock, and both turn errors into results through ask.
 * refreshToken takes the API gate for its work and has to release it afterwards.
 */
import { UserApi } from 'identityapi/user';
import { IPlatformService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import { copyWith, waitAtMost } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus } from 'sarvo_http';
import { CurrentUser, customerIdOf, IFeatureFlagInitService, Logger, UserFailure } from 'sarvo_shared_core';
import { ApiLockerToken } from 'tiro_api';
import { AuthFailure } from '../../domain/failures/AuthFailure.ts';
import type { AuthTokens } from '../../domain/session/AuthTokens.ts';
import { isAccessTokenValid } from '../../domain/session/accessToken.ts';
import type { IConnectUserRepository } from '../../domain/session/IConnectUserRepository.ts';
import { IdentityConfig } from '../../domain/session/IdentityConfig.ts';
import { authErrorToAuthFailure, toAuthFailure } from '../failures/authFailures.ts';
import { AuthorizedSubject } from './AuthorizedSubject.ts';
import { CustomerEntriesToken } from './CustomerEntries.ts';
import { IdentityStorageToken } from './IdentityStorage.ts';
import { type TokenGrants, TokenGrantsToken } from './TokenGrants.ts';

const message = 'Unexpected error in connect_user repository';

/** In milliseconds. There are flags already: new ones take their place whenever they come. */
const longestWaitForFlags = 2000;
/** In milliseconds. A device that slept while it waited for the answer may be in other hands by now. */
const longestSignIn = 5 * 60_000;

export function connectUserRepository(di: ServiceLocator): IConnectUserRepository {
  const grants = di.get(TokenGrantsToken);
  const storage = di.get(IdentityStorageToken);
  const entries = di.get(CustomerEntriesToken);
  const users = di.get(UserApi);
  const flags = di.get(IFeatureFlagInitService);
  const platform = di.get(IPlatformService);
  const { scope } = di.get(IdentityConfig);
  const gate = di.get(ApiLockerToken);
  const authorized = di.get(AuthorizedSubject);
  const logger = di.get(Logger);
  // Shared by both kinds of unlock and kept as long as this repository, so only the first
  // successful unlock loads the flags.
  let reloadsFlagsOnUnlock = true;

  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, { onHttpError: toAuthFailure, unexpected: AuthFailure.unexpected(), logger, message });

  const resetFlags = () => waitAtMost(longestWaitForFlags, flags.reset());

  // Falls back to a reset when loading fails. Giving up the wait does not stop the load, whose
  // flags may still arrive later.
  async function reloadFlags(): Promise<void> {
    const reload = flags.onUserChanged().catch((error) => {
      logger.wtf(message, error);
      return flags.reset();
    });
    await waitAtMost(longestWaitForFlags, reload);
  }

  // Undefined for a guest as well as for an empty storage, which is how signIn tells customers
  // from guests.
  const findCustomerId = async () => customerIdOf(await storage.getIdentity());

  // The steps depend on their order. start() has stored the new identity by the time the customer
  // is looked up, and subscribers are told last, when entries and lock are already set. A guest's
  // sign-in is not announced.
  const signIn = (start: () => Promise<AuthTokens>) =>
    ask(async () => {
      const began = Date.now();
      const tokens = await start();
      // Taken before the flags are loaded, so that wait doesn't count. An answer after 6 minutes
      // is 360,000 ms against a limit of 300,000: the customer is signed in, but the app is
      // locked. A guest's app is not.
      const isLate = Date.now() - began > longestSignIn;
      const customerId = await findCustomerId();
      if (customerId) await entries.keepFor(customerId);
      await reloadFlags();
      await storage.setAppLocked(isLate && customerId !== undefined);
      if (customerId) authorized.next(true);
      return tokens;
    });

  async function unlock<T extends AuthTokens | undefined>(
    start: () => Promise<T>,
  ): Promise<Result<T, AuthFailure>> {
    const outcome = await ask(start);
    // No value means that a refresh brought no tokens. That is no unlock, so nobody is told, and
    // unlockWithBiometric makes an error of it.
    if (outcome.isErr() || outcome.value === undefined) return outcome;
    authorized.next(true);
    if (reloadsFlagsOnUnlock) {
      // Cleared before the wait, or a second unlock during the load would start another one.
      reloadsFlagsOnUnlock = false;
      await reloadFlags();
    }
    return outcome;
  }

  // Also moves the last login forward, which isLastLoginInValidDateRange measures from. Refreshes
  // by RefreshTokenInterceptor go straight to the grants and leave that date alone.
  async function refresh(form: Parameters<TokenGrants['refresh']>[0]): Promise<AuthTokens | undefined> {
    const tokens = await grants.refresh({ deviceId: await platform.getDeviceId(), ...form });
    if (tokens) await storage.setLoginDateTime();
    return tokens;
  }

  return {
    connectAsAnonymous: () => signIn(() => grants.startAnonymous()),
    connectWithCredentials: (credentials) =>
      signIn(() => grants.start({ grantType: 'password', ...credentials })),
    loginWithSessionId: (password, sessionId) =>
      signIn(() => grants.start({ grantType: 'password_with_id', customLoginId: sessionId, password })),
    unlockWithPasswordAndId: (password, customLoginId) =>
      unlock(() => grants.start({ grantType: 'password_with_user', customLoginId, password })),

    async unlockWithBiometric() {
      // Uses up the stored refresh token instead of a password, so it can't work where none is
      // stored.
      const outcome = await unlock(() => refresh({ scope, biometrics: true, includeCurrentUser: true }));
      if (outcome.isErr()) return err(markBiometric(outcome.error));
      if (outcome.value) return ok(outcome.value);
      await resetFlags();
      return err(AuthFailure.unexpected());
    },

    async refreshToken({ onlyIfInvalid = false, updateClaims = false, updateUserData = true } = {}) {
      // Whoever holds the gate is already busy with the session. The call doesn't wait for them,
      // and its ok says nothing about new tokens.
      if (!gate.block()) {
        logger.i('skipping refreshToken, apiLocker is locked');
        return ok(undefined);
      }
      const outcome = await ask(async () => {
        const tokens = await storage.getTokens();
        if (!tokens?.refreshToken) return 'noSession';
        // New claims need a new token even when the present one is still valid.
        if (isAccessTokenValid(tokens.accessToken) && !updateClaims) return 'stillValid';
        await refresh({ biometrics: false, updateClaims, includeCurrentUser: updateUserData });
        return 'refreshed';
      });
      // Reached after a failure too, since ask returns errors instead of throwing; a gate left
      // closed would hold up every later request. With false, requests that waited in
      // RefreshTokenInterceptor are not marked as refreshed, so they may still cause one refresh
      // of their own.
      gate.unblock(false);
      const state = outcome.unwrapOr('failed');
      if (state === 'noSession') {
        logger.i('skipping refreshToken, refreshToken is null');
        await resetFlags();
        return err(AuthFailure.unexpected());
      }
      // A failed refresh loads the flags as well. With a valid token they are loaded only if the
      // caller did not set onlyIfInvalid.
      if (updateUserData && !(state === 'stillValid' && onlyIfInvalid)) await reloadFlags();
      return outcome.map(() => undefined);
    },

    // Uses attempt directly because its failures are of another type than those of ask. The answer
    // is returned without being stored.
    fetchUserData() {
      const unexpected = UserFailure.unexpected();
      return attempt(async () => CurrentUser(await users.usersCurrentGet()), {
        onHttpError: byStatus({ 403: UserFailure.forbiden() }, unexpected),
        unexpected,
        logger,
        message,
      });
    },

    // For a session that another call has begun: its tokens are stored and then treated like any
    // sign-in. Without a token, or when that fails, subscribers hear false.
    async startSession({ token, tokenError }, password) {
      const outcome = token
        ? await signIn(() => grants.keep(token, password))
        : err(authErrorToAuthFailure(tokenError) ?? AuthFailure.unexpected());
      if (outcome.isErr()) authorized.next(false);
      return outcome.map(() => undefined);
    },

    async resetUser() {
      // Of those who signed in with an earlier release, nothing else says whose entries they are.
      const customerId = await findCustomerId();
      // Must come before the reset, which deletes the identity that the customer's id is read
      // from.
      if (customerId) await entries.keepFor(customerId);
      await storage.reset();
      await resetFlags();
    },
  };
}

/** The lock screen treats a refusal differently when no password was typed. */
function markBiometric(failure: AuthFailure): AuthFailure {
  // Other failures, and refusals without a response to mark, pass through unchanged.
  if (failure.case !== 'unauthorized' || !failure.authErrorResponse) return failure;
  return AuthFailure.unauthorized(copyWith(failure.authErrorResponse, { unlockedWithBiometric: true }));
}
