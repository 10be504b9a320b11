import type { AuthenticationStartResponse } from 'identityapi/authentication';
import type { UserSecondIdType } from 'identityapi/common';
import type {
  SecondIdentifierVerificationResponse,
  UsernameVerificationSessionOtpResponse,
} from 'identityapi/usernameVerification';
import type { Result } from 'neverthrow';
import type { UserVerificationFailure } from 'sarvo_auth';

type Verified<T> = Promise<Result<T, UserVerificationFailure>>;

/** The session in which someone proves that a phone number is theirs, to register or to sign in. */
export interface IUserVerificationRepository {
  /** Gives a `loginSessionId` when only the password is missing, else the `sessionId` of the steps below. */
  usernameVerificationInit(username: string): Verified<AuthenticationStartResponse>;
  usernameVerifyWithOtp(token: string, sessionId: string): Verified<UsernameVerificationSessionOtpResponse>;
  /** Gives the session in which only the password is missing. */
  usernameVerify2ndId(
    type: UserSecondIdType,
    sessionId: string,
    value: string,
  ): Verified<SecondIdentifierVerificationResponse>;
}
