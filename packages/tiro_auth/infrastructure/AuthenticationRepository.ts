/*
 * Carries a phone number through the back-end's authentication session and turns replies and
 * refusals into `Result` values. The session id from the start is handed back by the caller at
 * each later step; nothing about the session is kept here. Proving a code leads to a second
 * identifier, to documents whose result is asked for repeatedly, or to setting a password. The
 * steps share one private wrapper and one table of refusals, except that starting has its own
 * mapping and setting the password reports sign-up failures and then opens the user's session.
 */
import type { AuthenticationApi, AuthenticationStartResponse } from 'identityapi/authentication';
import type { UserSecondIdType } from 'identityapi/common';
import type { IPlatformService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import {
  type IConnectUserRepository,
  type IdentityConfig,
  type PasswordSignUpCompleteResponse,
  SignUpFailure,
  type UserVerificationFailure,
} from 'sarvo_auth';
import {
  brokenRule,
  toAuthenticateBosResult,
  toIdentifyBosResult,
  toSecondIdTypes,
  toStartFailure,
} from 'sarvo_auth/answers';
import { attempt, byStatus, errorBody, type HttpError } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import type {
  AuthenticationAuthenticateResultResponse,
  AuthenticationIdentifyResultResponse,
  AuthenticationOtpResponse,
} from '../domain/authenticationResponses.ts';

interface AuthenticationOptions {
  readonly api: AuthenticationApi;
  readonly connect: IConnectUserRepository;
  readonly platform: IPlatformService;
  readonly config: IdentityConfig;
  readonly logger: Logger;
}

type Verified<T> = Promise<Result<T, UserVerificationFailure>>;

const unexpected: UserVerificationFailure = Failure('unexpected');
const rateExceeded: UserVerificationFailure = Failure('sessionStartsRateExceeded');
/**
 * The default reading of a refused request. 403 and 429 both count as too many attempts, and a
 * status not listed becomes `unexpected`. Starting a session and setting a password read their
 * statuses differently.
 */
const refusedStep = byStatus<UserVerificationFailure>(
  {
    400: Failure('invalid'),
    403: rateExceeded,
    404: Failure('sessionNotFoundOrExpired'),
    409: Failure('invalidOtp'),
    429: rateExceeded,
  },
  unexpected,
);

/** The session of someone who begins with a phone number, from there to the password. */
export class AuthenticationRepository {
  readonly #options: AuthenticationOptions;

  constructor(options: AuthenticationOptions) {
    this.#options = options;
  }

  /** Gives a `loginSessionId` when only the password is missing, else the `sessionId` of the steps below. */
  authenticationStart(phoneNumber: string): Verified<AuthenticationStartResponse> {
    const { api, platform } = this.#options;
    // The device id is awaited inside the callback, so a failure to read it takes the same path as
    // a failure of the request.
    return this.#attempt(
      'authenticationStart',
      async () => api.authenticationPost({ body: { phoneNumber, deviceId: await platform.getDeviceId() } }),
      toStartFailure,
    );
  }

  authenticationVerifyWithOtp(token: string, sessionId: string): Verified<AuthenticationOtpResponse> {
    return this.#attempt('authenticationVerifyWithOtp', async () => {
      const { allowed2ndIds, allowedAlternativeSteps } =
        await this.#options.api.authenticationSessionIdOtpVerificationPost({
          sessionId,
          body: { otp: token },
        });
      // An absent list stays undefined instead of becoming an empty one, because undefined is what
      // tells the caller that the password comes next. Leaving without a proof is allowed only
      // when the reply says so.
      return {
        allowed2ndIds: allowed2ndIds && toSecondIdTypes(allowed2ndIds),
        canEscape: allowedAlternativeSteps?.escape ?? false,
      };
    });
  }

  /** Has documents looked at; gives the seconds until there may be a result. */
  authenticationIdentifyPost(
    userDocumentIds: readonly string[],
    sessionId: string,
  ): Verified<number | undefined> {
    // The log names the endpoint here, not the method, as it does for the result below.
    return this.#attempt('authenticationSessionIdIdentifyPost', async () => {
      const { initialWaitTime } = await this.#options.api.authenticationSessionIdIdentifyPost({
        sessionId,
        body: { userDocumentIds: [...userDocumentIds] },
      });
      // Whole seconds, cut and not rounded: 4.7 gives 4. Undefined is passed through first, since
      // `Number(undefined)` would be NaN.
      return initialWaitTime === undefined ? undefined : Math.trunc(Number(initialWaitTime));
    });
  }

  /** Attempts are counted from 1. */
  authenticationIdentifyResultGet(
    attemptNumber: number,
    sessionId: string,
  ): Verified<AuthenticationIdentifyResultResponse> {
    return this.#attempt('authenticationSessionIdIdentifyResultGet', async () => {
      const reply = await this.#options.api.authenticationSessionIdIdentifyResultGet({
        sessionId,
        attempt: attemptNumber,
      });
      const { loginSessionId, callAgainInterval } = reply;
      // The result is worked out from the whole reply. While it is undefined, the caller asks
      // again with the next attempt number, after `callAgainInterval`.
      return { loginSessionId, callAgainInterval, result: toIdentifyBosResult(reply) };
    });
  }

  authenticationAuthenticateResult(sessionId: string): Verified<AuthenticationAuthenticateResultResponse> {
    return this.#attempt('authenticationAuthenticateResult', async () => {
      const reply = await this.#options.api.authenticationSessionIdAuthenticateResultGet({ sessionId });
      // A reply without `allowedNextSteps` ends with all four flags false, so a step has to be
      // granted explicitly before it is offered.
      const { retry, escape: canEscape, identify, helpdesk } = reply.allowedNextSteps ?? {};
      return {
        loginSessionId: reply.loginSessionId,
        result: toAuthenticateBosResult(reply),
        allowedNextSteps: {
          retry: retry ?? false,
          escape: canEscape ?? false,
          identify: identify ?? false,
          helpdesk: helpdesk ?? false,
        },
      };
    });
  }

  /** Gives the login session, or none for a customer who has no password yet. */
  authenticationVerify2ndId(
    type: UserSecondIdType,
    sessionId: string,
    value: string | undefined,
  ): Verified<string | undefined> {
    return this.#attempt('authenticationVerify2ndId', async () => {
      const { loginSessionId } = await this.#options.api.authenticationSessionIdSecondIdVerificationPost({
        sessionId,
        body: { type, value },
      });
      return loginSessionId;
    });
  }

  /** Creates the account and signs its owner in. */
  async authenticationSetPassword(
    password: string,
    sessionId: string,
  ): Promise<Result<PasswordSignUpCompleteResponse, SignUpFailure>> {
    const { api, platform, config, connect, logger } = this.#options;
    // Calls `attempt` directly because its failures are of the sign-up kind, which the shared
    // wrapper can't return.
    const completed = await attempt(
      async () =>
        api.authenticationSessionIdSetPasswordPost({
          sessionId,
          body: {
            client_id: config.clientId,
            client_secret: config.clientSecret,
            device_id: await platform.getDeviceId(),
            password,
          },
        }),
      {
        onHttpError: refusedPassword,
        unexpected: SignUpFailure.unexpected(),
        logger,
        message: messageOf('authenticationSetPassword'),
      },
    );
    if (completed.isErr()) return err(completed.error);
    const { newUserName = '', authorizeLoginSessionId } = completed.value;
    // The back-end has completed the sign-up by now, so this comes second and uses the password
    // just set. If it fails, the sign-up is not undone: `loginFailed` tells the caller that only
    // the signing in is missing.
    const session = await connect.startSession(completed.value, password);
    if (session.isOk()) return ok({ newUserName, authorizeLoginSessionId });
    logger.e('authenticationSetPassword - completed authentication, but was not able to get tokens.');
    return err(SignUpFailure.loginFailed(session.error));
  }

  /**
   * Callers pass `onHttpError` only where a status means something else than in `refusedStep`. The
   * operation name serves the log message alone.
   */
  #attempt<T>(operation: string, call: () => Promise<T>, onHttpError = refusedStep): Verified<T> {
    const { logger } = this.#options;
    return attempt(call, { onHttpError, unexpected, logger, message: messageOf(operation) });
  }
}

/**
 * Declared below the class, which works because methods read it only when called, after the module
 * has been evaluated. A static initialiser in the class could not use it.
 */
const messageOf = (operation: string) => `Unexpected error in authentication repository (${operation})`;

const refusedCompletion = byStatus(
  { 404: SignUpFailure.sessionNotFound(), 429: SignUpFailure.tooManyRequests() },
  SignUpFailure.unexpected(),
);

/**
 * Handles 409 apart from the table because its meaning depends on the body: a password rule
 * recognised there is passed on as the reason, and otherwise the answer is `invalid`. A 404, for
 * example, goes straight to the table and gives `sessionNotFound`.
 */
function refusedPassword(error: HttpError): SignUpFailure {
  if (error.status !== 409) return refusedCompletion(error);
  const failure = brokenRule(errorBody(error));
  return failure ? SignUpFailure.setPasswordFailed(failure) : SignUpFailure.invalid();
}
