import {
  Answer,
  type HttpClient,
  HttpError,
  type HttpInterceptor,
  type HttpRequest,
  type HttpResponse,
  isJsonObject,
  isPage,
} from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { ApiLocker } from 'tiro_api';
import { type AuthTokens, asRequestHeaderToken } from '../../domain/session/AuthTokens.ts';
import type { ITokenManager } from '../../domain/session/ITokenManager.ts';
import type { LogoutReason } from '../../domain/session/LogoutReason.ts';
import type { TokenGrants } from './TokenGrants.ts';

interface RefreshTokenInterceptorOptions {
  readonly gate: ApiLocker;
  readonly tokens: ITokenManager;
  readonly grants: TokenGrants;
  readonly scope: string;
  readonly logger: Logger;
  /** Aborted when the present customer signs out. */
  readonly session: () => AbortSignal;
  readonly onRefused: (reason: LogoutReason) => void;
  /** Called where no session is stored at all. */
  readonly startSession: () => Promise<void>;
}

/** Set on a request that was sent again after a refresh: it is not refreshed for twice. */
const refreshedKey = 'x-refreshed';
/** Holds the session that a request was first sent in. */
const sessionKey = 'session';

/** Part of a sign-out: they pass while one is in progress. */
const isSignOut = ({ method, path }: HttpRequest) =>
  path === '/users/logout' ||
  path === '/common/notifications/messaging-token/delete' ||
  (method === 'DELETE' && path === '/users');

/** What one customer asked for is neither sent nor answered to the next. */
const isOver = (request: HttpRequest) =>
  (request.extra[sessionKey] as AbortSignal | undefined)?.aborted === true && !isSignOut(request);

/** Gives requests the session's token, and renews it when the back-end no longer takes it. */
export class RefreshTokenInterceptor implements HttpInterceptor {
  readonly #client: HttpClient;
  readonly #options: RefreshTokenInterceptorOptions;

  constructor(client: HttpClient, options: RefreshTokenInterceptorOptions) {
    this.#client = client;
    this.#options = options;
  }

  async onRequest(given: HttpRequest): Promise<HttpRequest> {
    const { gate, session } = this.#options;
    const request = { ...given, extra: { [sessionKey]: session(), ...given.extra } };
    while (gate.locked) await gate.outcome;
    if (isOver(request) || (gate.logoutInProgress && !isSignOut(request))) throw cancelled(request);
    const authorization = await this.#authorization();
    return authorization ? { ...request, headers: { ...request.headers, authorization } } : request;
  }

  onResponse(response: HttpResponse): HttpResponse {
    if (isOver(response.request)) throw cancelled(response.request);
    return response;
  }

  async onError(error: HttpError): Promise<HttpError | Answer> {
    const { request } = error;
    const { gate } = this.#options;
    if (error.status !== 401) return error;
    if (gate.logoutInProgress || isOver(request)) throw cancelled(request);
    if (request.extra[refreshedKey]) return error;
    // Whoever comes first renews the token; the others wait for it.
    const isRefreshed = gate.block() ? await this.#renew(request) : await gate.outcome;
    const authorization = await this.#authorization();
    if (authorization === undefined || authorization === request.headers.authorization) return error;
    const extra = isRefreshed ? { ...request.extra, [refreshedKey]: true } : request.extra;
    return new Answer(await this.#client.send({ ...request, extra }));
  }

  /** With the gate taken. True when there are new tokens. */
  async #renew(request: HttpRequest): Promise<boolean> {
    const { gate, tokens, startSession, logger } = this.#options;
    let isRefreshed = false;
    try {
      if (await tokens.getTokens()) isRefreshed = await this.#refresh(request);
      else await startSession();
    } catch (error) {
      logger.w('The session could not be renewed', error);
    } finally {
      gate.unblock(isRefreshed);
    }
    return isRefreshed;
  }

  async #refresh({ headers }: HttpRequest): Promise<boolean> {
    const { gate, tokens, grants, scope, onRefused } = this.#options;
    const isRejected = (stored: AuthTokens) => asRequestHeaderToken(stored) === headers.authorization;
    try {
      return (await grants.refresh({ scope }, isRejected)) !== undefined;
    } catch (error) {
      // Only the service's own refusal ends the session: all else may be different the next time.
      if (!(error instanceof HttpError) || error.status !== 400 || gate.logoutInProgress) throw error;
      if (error.response && isPage(error.response)) throw error;
      gate.logoutInProgress = true;
      await tokens.setTokens(undefined).finally(() => onRefused(reasonOf(error.response?.body)));
      return false;
    }
  }

  async #authorization(): Promise<string | undefined> {
    const tokens = await this.#options.tokens.getTokens();
    return tokens?.accessToken ? asRequestHeaderToken(tokens) : undefined;
  }
}

function reasonOf(body: unknown): LogoutReason {
  const code = isJsonObject(body) && body.error;
  if (code === 'refresh_token_invalid__old_device_used') return 'signedInOnOtherDevice';
  return code === 'phone_updated' ? 'phoneUpdated' : 'tokenExpired';
}

const cancelled = (request: HttpRequest) => new HttpError('cancel', request, { cause: 'signing out' });
