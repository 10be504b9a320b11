/*
 * Carries out sign-up and the change of second identifiers against the identity service, and turns
 * failures into `SignUpFailure` values. A sign-up starts with a verification session, may add a
 * second identifier, and ends with a password, after which the reply is handed to the connect
 * repository to start the session. The calls share `#expecting`, which pairs a mapping for HTTP
 * errors with one fallback and a log message.
 */
import type { UserSecondIdType } from 'identityapi/common';
import {
  type ChangeEmailApi,
  type SetEmailSecondIdentifierRequest,
  SignUpErrorResponse,
  type StartUserSignUpSessionResponse,
  type TIROSignUpV5Api,
} from 'identityapi/signUp';
import type { UserApi } from 'identityapi/user';
import type { IPlatformService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import { attempt, attemptOnce, byStatus, errorBody, type HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import { SignUpFailure } from '../../domain/failures/SignUpFailure.ts';
import type { IConnectUserRepository } from '../../domain/session/IConnectUserRepository.ts';
import type { IdentityConfig } from '../../domain/session/IdentityConfig.ts';
import type {
  ITiroSignUpRepository,
  PasswordSignUpCompleteResponse,
} from '../../domain/signUp/ITiroSignUpRepository.ts';
import { brokenRule } from '../failures/setPasswordFailures.ts';

interface TiroSignUpOptions {
  readonly signUp: TIROSignUpV5Api;
  readonly users: UserApi;
  readonly emails: ChangeEmailApi;
  readonly connect: IConnectUserRepository;
  readonly platform: IPlatformService;
  readonly config: IdentityConfig;
  readonly logger: Logger;
}

type Outcome<T = void> = Promise<Result<T, SignUpFailure>>;

const unexpected = SignUpFailure.unexpected();
/**
 * Shared by the mappings below, which add what a 400 or 403 means for their own call.
 */
const common = { 404: SignUpFailure.sessionNotFound(), 429: SignUpFailure.tooManyRequests() };
/**
 * For example, 404 becomes `sessionNotFound`, 400 becomes `invalid`, and a status outside the
 * table, such as 503, becomes `unexpected`.
 */
const simple = byStatus({ ...common, 400: SignUpFailure.invalid() }, unexpected);
const insider = SignUpFailure.insiderUserUsedForPublicAccount();

export class TiroSignUpRepository implements ITiroSignUpRepository {
  readonly #options: TiroSignUpOptions;

  constructor(options: TiroSignUpOptions) {
    this.#options = options;
  }

  signUpV5InitSession(verificationSessionId: string): Outcome<StartUserSignUpSessionResponse> {
    const { signUp, platform } = this.#options;
    return this.#attempt(async () => {
      // Asked for inside the attempt, so that a failure to get the device id is also handled
      // there. `signUpV5Complete` does the same.
      const deviceId = await platform.getDeviceId();
      return signUp.tiroV5SignUpPost({ body: { verificationSessionId, deviceId } });
    }, simple);
  }

  signUpV5SecondaryIdentifier(type: UserSecondIdType, sessionId: string, value: string): Outcome {
    // A 400 can have more than one cause here, so its body is read by `refusedId`. Other statuses
    // follow the plain table.
    return this.#attempt(
      () =>
        this.#options.signUp.tiroV5SignUpSessionIdSecondIdentifierPost({ sessionId, body: { type, value } }),
      (error) => (error.status === 400 ? refusedId(error) : simple(error)),
    );
  }

  postSignupVerifiedEmail(email: SetEmailSecondIdentifierRequest, sessionId: string): Outcome {
    // Here a 400 stands for an address already in use, whereas `postChangeVerifiedEmail` maps the
    // same status to `invalid`.
    return this.#attempt(
      () => this.#options.signUp.tiroV5SignUpSessionIdEmailSecondIdentifierPost({ sessionId, body: email }),
      byStatus({ ...common, 400: SignUpFailure.alreadyUsed(), 403: insider }, unexpected),
    );
  }

  /**
   * Works in two steps that can fail separately: the service completes the registration, then the
   * connect repository starts a session from the reply.
   */
  async signUpV5Complete(password: string, sessionId: string): Outcome<PasswordSignUpCompleteResponse> {
    const { signUp, platform, config, connect, logger } = this.#options;
    const { clientId: client_id, clientSecret: client_secret } = config;
    const completed = await this.#attempt(async () => {
      const device_id = await platform.getDeviceId();
      const body = { client_id, client_secret, device_id, password };
      return signUp.tiroV5SignUpSessionIdCompleteWithPasswordPost({ sessionId, body });
    }, refusedCompletion);
    if (completed.isErr()) return err(completed.error);
    const { newUserName = '', authorizeLoginSessionId, vindarIdentifierPairingSession } = completed.value;
    const session = await connect.startSession(completed.value, password);
    // Passes on just these three fields; the rest of the reply has done its work in
    // `startSession`.
    if (session.isOk()) return ok({ newUserName, authorizeLoginSessionId, vindarIdentifierPairingSession });
    logger.e(
      'IdentityRepository - tiroV5SignUpSessionIdCompleteWithPasswordPost - completed registration, but was not able to get tokens.',
    );
    // The account exists by now, so this failure differs from a refused completion and carries the
    // reason why the session did not start.
    return err(SignUpFailure.loginFailed(session.error));
  }

  getAllowedSecondIds(): Outcome<StartUserSignUpSessionResponse> {
    return this.#attempt(
      async () => {
        const { types } = await this.#options.users.usersSecondIdTypesGet();
        // Puts the list into the shape that `signUpV5InitSession` returns, so callers can read
        // `available2ndIds` the same way in both cases.
        return { sessionId: '', available2ndIds: types };
      },
      () => unexpected,
    );
  }

  postChangedSecondId(type: UserSecondIdType, value: string | undefined): Outcome {
    // With the type 'none' there is nothing to identify by, so a value passed along with it is
    // dropped.
    const body = { type, value: type === 'none' ? undefined : value };
    return this.#attempt(() => this.#options.users.usersChangeSecondIdPut({ body }), simple);
  }

  postChangeVerifiedEmail(email: SetEmailSecondIdentifierRequest) {
    // Uses `attemptOnce`, unlike the other calls. `identityRepository` wraps this method, and
    // after a failure it compares the customer's current address with the requested one.
    return attemptOnce<void, SignUpFailure>(
      () => this.#options.emails.usersChangeEmailPost({ body: email }),
      this.#expecting(byStatus({ ...common, 400: SignUpFailure.invalid(), 403: insider }, unexpected)),
    );
  }

  #attempt<T>(call: () => Promise<T>, onHttpError: (error: HttpError) => SignUpFailure): Outcome<T> {
    return attempt(call, this.#expecting(onHttpError));
  }

  #expecting(onHttpError: (error: HttpError) => SignUpFailure) {
    const message = 'Unexpected error in tiro_sign_up repository';
    return { onHttpError, unexpected, logger: this.#options.logger, message };
  }
}

/**
 * Tells the two causes of a 400 apart: 'secondIdNotUnique' means that somebody already uses the
 * value, and anything else counts as invalid.
 */
function refusedId(error: HttpError): SignUpFailure {
  const { errorType } = SignUpErrorResponse.fromJson(errorBody(error));
  return errorType === 'secondIdNotUnique' ? SignUpFailure.alreadyUsed() : SignUpFailure.invalid();
}

function refusedCompletion(error: HttpError): SignUpFailure {
  // Only a 409 can name a broken password rule. A 400 has no entry in `common`, so here it becomes
  // `unexpected`.
  if (error.status !== 409) return byStatus(common, unexpected)(error);
  const failure = brokenRule(errorBody(error));
  // A 409 whose body names no rule that `brokenRule` knows is reported as `invalid`.
  return failure ? SignUpFailure.setPasswordFailed(failure) : SignUpFailure.invalid();
}
