import type { AuthResponse, TokenApi } from 'identityapi/token';
import { type IPlatformService, inTurnAcrossTabs } from 'kub_platform';
import { token } from 'sarvo_core';
import type { AuthTokens } from '../../domain/session/AuthTokens.ts';
import type { IdentityConfig } from '../../domain/session/IdentityConfig.ts';
import type { IdentityStorage } from './IdentityStorage.ts';
import { toTokens, toUser } from './sessionModels.ts';

type Form = Parameters<TokenApi['connectTokenPost']>[0];
type GrantForm = Pick<Form, 'grantType'> & Partial<Form>;

const inTurn = inTurnAcrossTabs('sarvo_auth');

interface TokenGrantsOptions {
  readonly api: TokenApi;
  readonly config: IdentityConfig;
  readonly platform: IPlatformService;
  readonly storage: IdentityStorage;
}

/**
 * Gets tokens from the identity service and keeps them. Grants never overlap, not even those of two
 * browser tabs: each refresh uses up the refresh token of the one before, and one that comes too late
 * would look like a stolen token and end the session.
 */
export class TokenGrants {
  readonly #api: TokenApi;
  readonly #config: IdentityConfig;
  readonly #platform: IPlatformService;
  readonly #storage: IdentityStorage;
  /** Aborted when somebody signs in. */
  #nobody = new AbortController();

  constructor({ api, config, platform, storage }: TokenGrantsOptions) {
    this.#api = api;
    this.#config = config;
    this.#platform = platform;
    this.#storage = storage;
  }

  /** Begins a session, or goes on with it where the customer has proven to be there. */
  start(form: GrantForm): Promise<AuthTokens> {
    // Whoever signs in waits for no session for nobody: a silent back-end may have been asked for it.
    this.#nobody.abort('signing in');
    this.#nobody = new AbortController();
    return inTurn(() => this.#start(form));
  }

  /** A session for nobody in particular, unless someone else has begun one when its turn comes. */
  async startAnonymous(): Promise<AuthTokens> {
    const { signal } = this.#nobody;
    const known = await this.#storage.getTokens();
    return inTurn(async () => {
      const latest = await this.#storage.getLatestTokens();
      if (latest && latest.refreshToken !== known?.refreshToken) return latest;
      const sessionId = await this.#storage.anonymousSessionId();
      return this.#start({ grantType: 'anonymous', sessionId }, signal);
    });
  }

  /** Keeps a session that the identity service began with another call. */
  async keep(reply: AuthResponse, password?: string): Promise<AuthTokens> {
    const tokens = toGranted(reply);
    await Promise.all([
      this.#storage.insertTokens(tokens),
      this.#storage.setLoginDateTime(),
      password !== undefined && this.#storage.setLastLoginPasswordLength(password.length),
      this.#keepUser(reply),
    ]);
    return tokens;
  }

  /**
   * Trades the stored refresh token for new tokens. Gives none, and asks for none, where there is no such token
   * or where `isNeeded` says so of what is stored once its turn has come.
   */
  refresh(
    form: Partial<Form>,
    isNeeded: (stored: AuthTokens) => boolean = () => true,
  ): Promise<AuthTokens | undefined> {
    return inTurn(async () => {
      const stored = await this.#storage.getLatestTokens();
      if (!stored?.refreshToken || !isNeeded(stored)) return undefined;
      const { refreshToken } = stored;
      const reply = await this.#request({ grantType: 'refresh_token', refreshToken, ...form });
      // The customer may have signed out in the meantime, here or in another tab.
      if ((await this.#storage.getLatestTokens())?.refreshToken !== refreshToken) return undefined;
      // Without another one, this one still holds.
      const tokens = toGranted({ ...reply, refreshToken: reply.refreshToken ?? refreshToken });
      // At once, or a sign-out could come between them.
      await Promise.all([
        this.#storage.insertTokens(tokens),
        form.includeCurrentUser && this.#keepUser(reply),
      ]);
      return tokens;
    });
  }

  async #start(form: GrantForm, signal?: AbortSignal): Promise<AuthTokens> {
    const deviceId = await this.#platform.getDeviceId();
    const { scope } = this.#config;
    const reply = await this.#request(
      { scope, deviceId, biometrics: false, includeCurrentUser: true, ...form },
      signal,
    );
    return this.keep(reply, form.password);
  }

  #request(form: GrantForm, signal?: AbortSignal): Promise<AuthResponse> {
    const { clientId, clientSecret } = this.#config;
    const { session } = this.#storage;
    return this.#api.connectTokenPost(
      { clientId, clientSecret, updateClaims: false, includeCurrentUser: false, ...form },
      { signal: signal ? AbortSignal.any([session, signal]) : session },
    );
  }

  async #keepUser(reply: AuthResponse): Promise<void> {
    await Promise.all([
      this.#storage.insertIdentity(toUser(reply)),
      reply.biometric !== undefined && this.#storage.setBiometricEnabled(reply.biometric),
    ]);
  }
}

function toGranted(reply: AuthResponse): AuthTokens {
  if (!reply.accessToken) throw new Error('The identity service granted no access token');
  return toTokens(reply);
}

export const TokenGrantsToken = token<TokenGrants>('TokenGrants');
