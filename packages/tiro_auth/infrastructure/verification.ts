import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus, type HttpError, isNetworkError } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import type { UserVerificationFailure } from '../domain/UserVerificationFailure.ts';

const unexpected: UserVerificationFailure = Failure('unexpected');

/** What a refused step means. */
export const toVerificationFailure = byStatus<UserVerificationFailure>(
  {
    400: Failure('invalid'),
    403: Failure('insiderUserUsedForPublicAccount'),
    404: Failure('sessionNotFoundOrExpired'),
    409: Failure('invalidOtp'),
    429: Failure('sessionStartsRateExceeded'),
  },
  unexpected,
);

/** Why a session did not start. */
export const toStartFailure = (error: HttpError): UserVerificationFailure =>
  isNetworkError(error) ? Failure('requestTimedOut') : unexpected;

/** Makes the calls of a session in which somebody proves who they are. Logs tell `message` of what nobody expects. */
export const verificationOf =
  (di: ServiceLocator, message: string) =>
  <T>(call: () => Promise<T>, onHttpError = toVerificationFailure) =>
    attempt(call, {
      onHttpError,
      unexpected,
      logger: di.get(Logger),
      message,
    });
