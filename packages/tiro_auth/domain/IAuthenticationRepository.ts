import type { AuthenticationStartResponse } from 'identityapi/authentication';
import type { UserSecondIdType } from 'identityapi/common';
import type { Result } from 'neverthrow';
import type { PasswordSignUpCompleteResponse, SignUpFailure, UserVerificationFailure } from 'sarvo_auth';
import { token } from 'sarvo_core';

export interface AuthenticationOtpResponse {
  /** What the customer may prove next. None where the password comes next: they are new. */
  readonly allowed2ndIds: readonly UserSecondIdType[] | undefined;
  /** The customer may go on without proving any. */
  readonly canEscape: boolean;
}

export interface AuthenticationIdentifyResultResponse {
  /** None for a customer who has no password yet. */
  readonly loginSessionId: string | undefined;
  /** None while the documents are still being looked at. */
  readonly result: 'success' | 'failed' | undefined;
  /** In seconds: to ask again after. */
  readonly callAgainInterval: number | undefined;
}

export interface AuthenticateAllowedNextSteps {
  readonly retry: boolean;
  readonly escape: boolean;
  readonly identify: boolean;
  readonly helpdesk: boolean;
}

export interface AuthenticationAuthenticateResultResponse {
  /** None for a customer who has no password yet. */
  readonly loginSessionId: string | undefined;
  /** None while the customer is still being looked for. */
  readonly result: 'approved' | 'notApproved' | 'failed' | undefined;
  readonly allowedNextSteps: AuthenticateAllowedNextSteps;
}

type Verified<T> = Promise<Result<T, UserVerificationFailure>>;

/** The session of someone who begins with a phone number, from there to the password. */
export interface IAuthenticationRepository {
  /** Gives a `loginSessionId` when only the password is missing, else the `sessionId` of the steps below. */
  authenticationStart(phoneNumber: string): Verified<AuthenticationStartResponse>;
  authenticationVerifyWithOtp(token: string, sessionId: string): Verified<AuthenticationOtpResponse>;
  /** Has documents looked at; gives the seconds until there may be a result. */
  authenticationIdentifyPost(
    userDocumentIds: readonly string[],
    sessionId: string,
  ): Verified<number | undefined>;
  /** Attempts are counted from 1. */
  authenticationIdentifyResultGet(
    attempt: number,
    sessionId: string,
  ): Verified<AuthenticationIdentifyResultResponse>;
  authenticationAuthenticateResult(sessionId: string): Verified<AuthenticationAuthenticateResultResponse>;
  /** Gives the login session, or none for a customer who has no password yet. */
  authenticationVerify2ndId(
    type: UserSecondIdType,
    sessionId: string,
    value: string | undefined,
  ): Verified<string | undefined>;
  /** Creates the account and signs its owner in. */
  authenticationSetPassword(
    password: string,
    sessionId: string,
  ): Promise<Result<PasswordSignUpCompleteResponse, SignUpFailure>>;
}
export const IAuthenticationRepository = token<IAuthenticationRepository>('IAuthenticationRepository');
