import type { OtpRecipientType } from 'mobilecommonapi';
import type { Result } from 'neverthrow';
import { record } from 'sarvo_bloc';
import type { LoadingState } from 'sarvo_shared_core';
import type { OtpFailure } from '../domain/OtpFailure.ts';
import type { OtpRequestType } from '../domain/OtpRequestType.ts';
import type { OtpResponse } from '../domain/OtpResponse.ts';

export interface OtpState {
  /** How far the sending of a code is. */
  readonly generateState: LoadingState;
  /** How far its check is; loading also while the caller makes use of the token. */
  readonly validateState: LoadingState;
  readonly entityToVerify: string;
  readonly requestType: OtpRequestType;
  readonly recipientType: OtpRecipientType;
  readonly secret: string | undefined;
  /** The last answer to either. */
  readonly failureOrSuccess: Result<OtpResponse, OtpFailure> | undefined;
  /** No code could be sent, for a reason that the customer can do nothing about. */
  readonly hasOtpGenerationFailed: boolean;
  readonly code: string;
  readonly otpSentCount: number;
  readonly codeInputEnabled: boolean;
  readonly codeMinLength: number | undefined;
  readonly codeMaxLength: number;
  /** All codes are equally long: the last digit submits. */
  readonly requiresFixedLengthCode: boolean;
  readonly autofocus: boolean;
  readonly isEnteredCodeLengthValid: boolean;
  /** The screen is to empty its field. */
  readonly shouldClearCode: boolean;
  /** The customer has to wait for a new code. */
  readonly shouldShowResendTimer: boolean;
  readonly isInsider: boolean;
  readonly sessionId: string;
}

export const OtpState = {
  initialize: ({ hasOtpGenerationFailed = false } = {}): OtpState =>
    record<OtpState>('OtpState', {
      generateState: 'isInitial',
      validateState: 'isInitial',
      entityToVerify: '',
      requestType: 'registrationTiro',
      recipientType: 'phoneNumber',
      secret: undefined,
      failureOrSuccess: undefined,
      hasOtpGenerationFailed,
      code: '',
      otpSentCount: 0,
      codeInputEnabled: true,
      codeMinLength: undefined,
      codeMaxLength: 6,
      requiresFixedLengthCode: true,
      autofocus: true,
      isEnteredCodeLengthValid: false,
      shouldClearCode: false,
      shouldShowResendTimer: false,
      isInsider: false,
      sessionId: '',
    }),

  otpGenerationError: (): OtpState => OtpState.initialize({ hasOtpGenerationFailed: true }),
};

/** What the back-end last told of the code, in a success or a failure. */
export function responseOf(result: OtpState['failureOrSuccess']): OtpResponse | undefined {
  return result?.match(
    (response) => response,
    (failure) => ('response' in failure ? failure.response : undefined),
  );
}
