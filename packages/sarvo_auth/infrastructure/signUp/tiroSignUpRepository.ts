/*
 * Wraps the sign-up API, and the related changes of second identifier and email, so that callers
 * get a result with a SignUpFailure rather than a raw HTTP error. The sign-up steps after the
 * first take a `sessionId`, and completing with a password also starts the login through the
 * connect repository. Requests pass through a shared helper that pairs them with a mapping from
 * HTTP error to failure. The mappings differ by call, because the same status, 400 above all,
 * means different things at different steps.
 */
import { ChangeEmailApi, SignUpErrorResponse, TIROSignUpV5Api } from 'identityapi/signUp';
import { UserApi } from 'identityapi/user';
import { IPlatformService } from 'kub_platform';
import { err, ok } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, attemptOnce, byStatus, errorBody, type HttpError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { SignUpFailure } from '../../domain/failures/SignUpFailure.ts';
import { IConnectUserRepository } from '../../domain/session/IConnectUserRepository.ts';
import { IdentityConfig } from '../../domain/session/IdentityConfig.ts';
import type { ITiroSignUpRepository } from '../../domain/signUp/ITiroSignUpRepository.ts';
import { brokenRule } from '../failures/setPasswordFailures.ts';

const unexpected = SignUpFailure.unexpected();
/**
 * Statuses that mean the same in each mapping built from this table; the mappings spread it in and
 * add their own reading of 400 or 403.
 */
const common = { 404: SignUpFailure.sessionNotFound(), 429: SignUpFailure.tooManyRequests() };
const simple = byStatus({ ...common, 400: SignUpFailure.invalid() }, unexpected);
const insider = SignUpFailure.insiderUserUsedForPublicAccount();
const message = 'Unexpected error in tiro_sign_up repository';

export function tiroSignUpRepository(di: ServiceLocator): ITiroSignUpRepository {
  const signUp = di.get(TIROSignUpV5Api);
  const users = di.get(UserApi);
  const emails = di.get(ChangeEmailApi);
  const connect = di.get(IConnectUserRepository);
  const platform = di.get(IPlatformService);
  const { clientId: client_id, clientSecret: client_secret } = di.get(IdentityConfig);
  const logger = di.get(Logger);
  // Keeps the fallback failure, logger and message the same for `attempt` and `attemptOnce`, so a
  // call has to supply just its HTTP mapping.
  const expecting = (onHttpError: (error: HttpError) => SignUpFailure) => ({
    onHttpError,
    unexpected,
    logger,
    message,
  });
  const ask = <T>(call: () => Promise<T>, onHttpError: (error: HttpError) => SignUpFailure) =>
    attempt(call, expecting(onHttpError));

  return {
    signUpV5InitSession: (verificationSessionId) =>
      ask(async () => {
        // Read inside the wrapped call, so that a failure to get the device id goes through
        // `attempt` as well and does not escape as a rejection.
        const deviceId = await platform.getDeviceId();
        return signUp.tiroV5SignUpPost({ body: { verificationSessionId, deviceId } });
      }, simple),

    // A 400 needs a look at the body, as it covers both a value already taken and a malformed one;
    // other statuses, such as 404 for a lost session, follow `simple`.
    signUpV5SecondaryIdentifier: (type, sessionId, value) =>
      ask(
        () => signUp.tiroV5SignUpSessionIdSecondIdentifierPost({ sessionId, body: { type, value } }),
        (error) => (error.status === 400 ? refusedId(error) : simple(error)),
      ),

    // Here a 400 is read as an address already in use, without looking at the body, whereas
    // postChangeVerifiedEmail reads a 400 as invalid input.
    postSignupVerifiedEmail: (email, sessionId) =>
      ask(
        () => signUp.tiroV5SignUpSessionIdEmailSecondIdentifierPost({ sessionId, body: email }),
        byStatus({ ...common, 400: SignUpFailure.alreadyUsed(), 403: insider }, unexpected),
      ),

    // Works in two stages: the back-end first completes the registration, then its answer and the
    // password start a session. A refusal at the first stage returns before `startSession` is
    // reached.
    async signUpV5Complete(password, sessionId) {
      const completed = await ask(async () => {
        const device_id = await platform.getDeviceId();
        const body = { client_id, client_secret, device_id, password };
        return signUp.tiroV5SignUpSessionIdCompleteWithPasswordPost({ sessionId, body });
      }, refusedCompletion);
      if (completed.isErr()) return err(completed.error);
      const { newUserName = '', authorizeLoginSessionId, vindarIdentifierPairingSession } = completed.value;
      const session = await connect.startSession(completed.value, password);
      if (session.isOk()) return ok({ newUserName, authorizeLoginSessionId, vindarIdentifierPairingSession });
      // The account exists by now, so this must stay distinct from a refused sign-up:
      // `loginFailed` carries the session's own error, and repeating the registration would not be
      // the same as logging in.
      logger.e(
        'IdentityRepository - tiroV5SignUpSessionIdCompleteWithPasswordPost - completed registration, but was not able to get tokens.',
      );
      return err(SignUpFailure.loginFailed(session.error));
    },

    getAllowedSecondIds: () =>
      ask(
        async () => {
          const { types } = await users.usersSecondIdTypesGet();
          return { sessionId: '', available2ndIds: types };
        },
        () => unexpected,
      ),

    postChangedSecondId(type, value) {
      // For 'none' the value is dropped whatever the caller passed, so type 'none' with value
      // 'abc' is sent with `value` undefined.
      const body = { type, value: type === 'none' ? undefined : value };
      return ask(() => users.usersChangeSecondIdPut({ body }), simple);
    },

    postChangeVerifiedEmail: (email) =>
      attemptOnce<void, SignUpFailure>(
        () => emails.usersChangeEmailPost({ body: email }),
        expecting(byStatus({ ...common, 400: SignUpFailure.invalid(), 403: insider }, unexpected)),
      ),
  };
}

/**
 * Tells the two kinds of 400 apart: errorType 'secondIdNotUnique' gives `alreadyUsed`, while
 * another or missing type gives `invalid`.
 */
function refusedId(error: HttpError): SignUpFailure {
  const { errorType } = SignUpErrorResponse.fromJson(errorBody(error));
  return errorType === 'secondIdNotUnique' ? SignUpFailure.alreadyUsed() : SignUpFailure.invalid();
}

function refusedCompletion(error: HttpError): SignUpFailure {
  // Just a 409 can carry a broken password rule; the rest go by the common table, so a 429 becomes
  // `tooManyRequests`.
  if (error.status !== 409) return byStatus(common, unexpected)(error);
  const failure = brokenRule(errorBody(error));
  // A 409 in which `brokenRule` recognises nothing still ends as a failure, `invalid`, and not as
  // an empty password failure.
  return failure ? SignUpFailure.setPasswordFailed(failure) : SignUpFailure.invalid();
}
