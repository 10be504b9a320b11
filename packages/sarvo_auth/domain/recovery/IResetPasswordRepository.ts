import type { UserSecondIdType } from 'identityapi/common';
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { SetPasswordFailure } from '../failures/SetPasswordFailure.ts';
import type { UserVerificationFailure } from '../failures/UserVerificationFailure.ts';

export interface ResetPasswordSessionResponseV2 {
  readonly sessionId: string;
  /** None: the new password comes next. */
  readonly allowed2ndIds: readonly UserSecondIdType[];
  /** Set for someone who has yet to finish a registration: the password is set there. */
  readonly signupSessionId?: string | undefined;
}

/** The steps by which a customer gets a new password who forgot the old one. */
export interface IResetPasswordRepository {
  initSession(
    otpToken: string,
    username: string,
  ): Promise<Result<ResetPasswordSessionResponseV2, UserVerificationFailure>>;
  postSecondId(
    type: UserSecondIdType,
    sessionId: string,
    value: string | undefined,
  ): Promise<Result<void, UserVerificationFailure>>;
  /** Gives the session by which the customer signs in. */
  completeSession(
    newPassword: string,
    sessionId: string,
  ): Promise<Result<string | undefined, SetPasswordFailure>>;
}
export const IResetPasswordRepository = token<IResetPasswordRepository>('IResetPasswordRepository');
