import type { StartChangePhoneNumberSessionResponse } from 'identityapi/changePhone';
import type { UserSecondIdType } from 'identityapi/common';
import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { AuthFailure } from '../failures/AuthFailure.ts';
import type { UserVerificationFailure } from '../failures/UserVerificationFailure.ts';

type Outcome<T = void> = Promise<Result<T, UserVerificationFailure>>;

export interface LoginPhoneNumberResponse {
  readonly available2ndIds: readonly UserSecondIdType[];
  readonly usernameVerificationSessionId?: string | undefined;
}

/** The steps of a change of the phone number, in their order. */
export interface IChangePhoneRepository {
  initSession(): Outcome<StartChangePhoneNumberSessionResponse>;
  /** Takes a phone number, too. */
  postUsername(sessionId: string, username: string): Outcome<LoginPhoneNumberResponse>;
  /** Gives the length of the password that comes next. */
  postSecondId(
    sessionId: string,
    type: UserSecondIdType,
    value: string | undefined,
  ): Outcome<number | undefined>;
  postPassword(password: string, sessionId: string): Promise<Result<void, AuthFailure>>;
  /** Has a one-time code sent to the new number. */
  postNewPhoneNumber(phoneNumber: string, sessionId: string): Outcome;
  /** `hasExtraStep`: the customer may have to take a selfie before the change holds. Gives whether it does. */
  verifyOtp(otp: string, hasExtraStep: boolean, sessionId: string): Outcome<boolean>;
}
export const IChangePhoneRepository = token<IChangePhoneRepository>('IChangePhoneRepository');
