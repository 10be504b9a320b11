import { AuthenticationApi } from 'identityapi/authentication';
import type { UserSecondIdType } from 'identityapi/common';
import { IPlatformService } from 'kub_platform';
import { err, ok, type Result } from 'neverthrow';
import {
  IConnectUserRepository,
  IdentityConfig,
  type PasswordSignUpCompleteResponse,
  SignUpFailure,
} from 'sarvo_auth';
import { brokenRule } from 'sarvo_auth/answers';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus, errorBody, type HttpError } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import type {
  AuthenticationAuthenticateResultResponse,
  AuthenticationIdentifyResultResponse,
  AuthenticationOtpResponse,
} from '../domain/authenticationResponses.ts';
import type { UserVerificationFailure } from '../domain/UserVerificationFailure.ts';
import { toAuthenticateBosResult, toIdentifyBosResult, toSecondIdTypes } from './authenticationResults.ts';
import { toStartFailure } from './verification.ts';

const unexpected: UserVerificationFailure = Failure('unexpected');
const rateExceeded: UserVerificationFailure = Failure('sessionStartsRateExceeded');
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
export function authenticationRepository(di: ServiceLocator) {
  const api = di.get(AuthenticationApi);
  const platform = di.get(IPlatformService);
  const logger = di.get(Logger);
  const ask = <T>(operation: string, call: () => Promise<T>, onHttpError = refusedStep) =>
    attempt(call, { onHttpError, unexpected, logger, message: messageOf(operation) });
  return {
    /** Gives a `loginSessionId` when only the password is missing, else the `sessionId` of the steps below. */
    authenticationStart: (phoneNumber: string) =>
      ask(
        'authenticationStart',
        async () => api.authenticationPost({ body: { phoneNumber, deviceId: await platform.getDeviceId() } }),
        toStartFailure,
      ),

    authenticationVerifyWithOtp: (token: string, sessionId: string) =>
      ask('authenticationVerifyWithOtp', async (): Promise<AuthenticationOtpResponse> => {
        const { allowed2ndIds, allowedAlternativeSteps } =
          await api.authenticationSessionIdOtpVerificationPost({ sessionId, body: { otp: token } });
        return {
          allowed2ndIds: allowed2ndIds && toSecondIdTypes(allowed2ndIds),
          canEscape: allowedAlternativeSteps?.escape ?? false,
        };
      }),

    /** Has documents looked at; gives the seconds until there may be a result. */
    authenticationIdentifyPost: (userDocumentIds: readonly string[], sessionId: string) =>
      ask('authenticationSessionIdIdentifyPost', async () => {
        const { initialWaitTime } = await api.authenticationSessionIdIdentifyPost({
          sessionId,
          body: { userDocumentIds: [...userDocumentIds] },
        });
        return initialWaitTime === undefined ? undefined : Math.trunc(Number(initialWaitTime));
      }),

    /** Attempts are counted from 1. */
    authenticationIdentifyResultGet: (attemptNumber: number, sessionId: string) =>
      ask(
        'authenticationSessionIdIdentifyResultGet',
        async (): Promise<AuthenticationIdentifyResultResponse> => {
          const reply = await api.authenticationSessionIdIdentifyResultGet({
            sessionId,
            attempt: attemptNumber,
          });
          const { loginSessionId, callAgainInterval } = reply;
          return { loginSessionId, callAgainInterval, result: toIdentifyBosResult(reply) };
        },
      ),

    authenticationAuthenticateResult: (sessionId: string) =>
      ask('authenticationAuthenticateResult', async (): Promise<AuthenticationAuthenticateResultResponse> => {
        const reply = await api.authenticationSessionIdAuthenticateResultGet({ sessionId });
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
      }),

    /** Gives the login session, or none for a customer who has no password yet. */
    authenticationVerify2ndId: (type: UserSecondIdType, sessionId: string, value: string | undefined) =>
      ask('authenticationVerify2ndId', async () => {
        const { loginSessionId } = await api.authenticationSessionIdSecondIdVerificationPost({
          sessionId,
          body: { type, value },
        });
        return loginSessionId;
      }),

    /** Creates the account and signs its owner in. */
    async authenticationSetPassword(
      password: string,
      sessionId: string,
    ): Promise<Result<PasswordSignUpCompleteResponse, SignUpFailure>> {
      const { clientId, clientSecret } = di.get(IdentityConfig);
      const completed = await attempt(
        async () =>
          api.authenticationSessionIdSetPasswordPost({
            sessionId,
            body: {
              client_id: clientId,
              client_secret: clientSecret,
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
      const session = await di.get(IConnectUserRepository).startSession(completed.value, password);
      if (session.isOk()) return ok({ newUserName, authorizeLoginSessionId });
      logger.e('authenticationSetPassword - completed authentication, but was not able to get tokens.');
      return err(SignUpFailure.loginFailed(session.error));
    },
  };
}
export type AuthenticationRepository = ReturnType<typeof authenticationRepository>;

const messageOf = (operation: string) => `Unexpected error in authentication repository (${operation})`;

const refusedCompletion = byStatus(
  { 404: SignUpFailure.sessionNotFound(), 429: SignUpFailure.tooManyRequests() },
  SignUpFailure.unexpected(),
);

function refusedPassword(error: HttpError): SignUpFailure {
  if (error.status !== 409) return refusedCompletion(error);
  const failure = brokenRule(errorBody(error));
  return failure ? SignUpFailure.setPasswordFailed(failure) : SignUpFailure.invalid();
}
