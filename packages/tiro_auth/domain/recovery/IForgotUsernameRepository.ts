import type { UserSecondIdType } from 'identityapi/common';
import type { Result } from 'neverthrow';
import type { UserVerificationFailure } from 'sarvo_auth';

/** Tells the owner of a phone number their user name. */
export interface IForgotUsernameRepository {
  /** By what they may prove who they are. */
  getSecondIds(
    otpToken: string,
    phoneNumber: string,
  ): Promise<Result<readonly UserSecondIdType[], UserVerificationFailure>>;
  forgotUsername(
    proof: { readonly otpToken: string; readonly phoneNumber: string },
    type: UserSecondIdType,
    value: string,
  ): Promise<Result<string, UserVerificationFailure>>;
}
