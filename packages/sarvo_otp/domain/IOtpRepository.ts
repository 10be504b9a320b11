import type { OtpRecipientType } from 'mobilecommonapi';
import type { Result } from 'neverthrow';
import type { OtpFailure } from './OtpFailure.ts';
import type { OtpRequestType } from './OtpRequestType.ts';
import type { OtpResponse } from './OtpResponse.ts';

export interface TypedCode {
  readonly code: string;
  readonly recipient: string;
  readonly secret: string | undefined;
  readonly sessionId: string;
}

/** Has one-time codes sent and checked. */
export interface IOtpRepository {
  generateOtp(
    recipient: string,
    recipientType: OtpRecipientType,
    requestType: OtpRequestType,
  ): Promise<Result<OtpResponse, OtpFailure>>;
  /** Succeeds with a `validationToken` only. */
  validateOtpCode(typed: TypedCode): Promise<Result<OtpResponse, OtpFailure>>;
  /** What the back-end last told of a code for this recipient that is still to be typed. */
  otpSessionStatus(recipient: string): Promise<OtpResponse | undefined>;
}
