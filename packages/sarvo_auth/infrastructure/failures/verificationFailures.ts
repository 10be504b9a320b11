import { type HttpError, isNetworkError } from 'sarvo_http';
import { Failure } from 'sarvo_shared_core';
import type {
  UserVerificationFailure,
  UserVerificationFailureType,
} from '../../domain/failures/UserVerificationFailure.ts';

const types: Readonly<Record<number, UserVerificationFailureType>> = {
  400: 'invalid',
  403: 'insiderUserUsedForPublicAccount',
  404: 'sessionNotFoundOrExpired',
  409: 'invalidOtp',
  429: 'sessionStartsRateExceeded',
};

/** What a refused step means, in every session in which a customer proves who they are. */
export const toVerificationFailure = ({ status = 0 }: HttpError): UserVerificationFailure =>
  Failure(types[status] ?? 'unexpected');

export const unexpectedVerification: UserVerificationFailure = Failure('unexpected');

/** Why such a session did not start. */
export const toStartFailure = (error: HttpError): UserVerificationFailure =>
  isNetworkError(error) ? Failure('requestTimedOut') : unexpectedVerification;
