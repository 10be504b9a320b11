import type { Result } from 'neverthrow';
import type { Failure } from 'sarvo_shared_core';

export interface OtpPrepareResponse {
  /** Has the code sent, as the recipient. */
  readonly sessionId: string;
  /** As the back-end shows it to someone who may not be its owner. */
  readonly phoneNumber: string;
}

export type OtpPrepareFailure = Failure<'invalidUsername' | 'limitsExceeded' | 'unexpected'>;

/** Prepares a one-time code for someone who tells a user name: the app does not know their phone number. */
export interface IPrepareOtpRepository {
  initOtpSession(
    otpType: 'changePasswordTiro' | 'unblockAccountTiro',
    username: string,
  ): Promise<Result<OtpPrepareResponse, OtpPrepareFailure>>;
}
