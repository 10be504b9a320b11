import type { UserSecondIdType } from 'identityapi/common';
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { UserVerificationFailure } from '../failures/UserVerificationFailure.ts';

export interface UnblockAccountSessionResponse {
  /** None: the account is open already. */
  readonly sessionId?: string | undefined;
  readonly allowed2ndIds: readonly UserSecondIdType[];
  /** Set for someone who has yet to finish a registration. */
  readonly signupSessionId?: string | undefined;
}

/** The steps by which a customer opens an account that too many wrong passwords have locked. */
export interface IUnblockAccountRepository {
  initSession(
    otpToken: string,
    username: string,
  ): Promise<Result<UnblockAccountSessionResponse, UserVerificationFailure>>;
  postSecondId(
    type: UserSecondIdType,
    sessionId: string,
    value: string | undefined,
  ): Promise<Result<void, UserVerificationFailure>>;
}
export const IUnblockAccountRepository = token<IUnblockAccountRepository>('IUnblockAccountRepository');
