import type { OtpRecipientType } from 'mobilecommonapi';
import { type CaseOf, union } from 'sarvo_bloc';
import type { OtpRequestType } from '../domain/OtpRequestType.ts';

interface WantedCode {
  readonly entityToVerify: string;
  readonly requestType: OtpRequestType;
  readonly recipientType: OtpRecipientType;
  readonly codeMinLength?: number | undefined;
  readonly codeMaxLength?: number | undefined;
  readonly secret?: string | undefined;
}

export const OtpEvent = union('OtpEvent', {
  init: ({
    entityToVerify,
    requestType,
    recipientType,
    codeMinLength,
    codeMaxLength,
    secret,
  }: WantedCode) => ({ entityToVerify, requestType, recipientType, codeMinLength, codeMaxLength, secret }),
  sendMessage: () => ({}),
  resendMessage: () => ({}),
  onResendTimerFinished: () => ({}),
  /** The customer tapped a message that may hold a code. */
  pasteCodeFromMessage: (messageWithOtp: string | undefined) => ({ messageWithOtp }),
  inputCode: (code: string) => ({ code }),
  submitCode: () => ({}),
  /** The caller is done with the token, or the customer was told why there is none. */
  otpTokenProcessingFinished: () => ({}),
});
export type OtpEvent = CaseOf<typeof OtpEvent>;
