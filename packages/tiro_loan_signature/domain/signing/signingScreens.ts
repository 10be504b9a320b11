import { type ScreenArguments, screenType } from 'sarvo_core';
import type { OtpServices } from 'sarvo_otp/screen';

export interface SigningArguments extends ScreenArguments {
  readonly applicationCode: string;
  /** Where the code goes; to the customer's own number where it is left out. */
  readonly otpPhoneNumber?: string | undefined;
}

export interface SignatureCodeArguments extends ScreenArguments {
  readonly phoneNumber: string;
  readonly requestType: 'signatureContract' | 'signatureEService';
  /** Has the codes of this signature sent and checked. */
  readonly codes: OtpServices['repository'];
}

const code = (name: string) => screenType<SignatureCodeArguments, string>('TiroLoanSignature', name);

/**
 * Where the customer reads and signs. The documents close with true once they are signed, and with false where the
 * back-end went on by itself.
 */
export const SigningScreens = {
  EContractScreen: screenType<SigningArguments, boolean>('TiroLoanSignature', 'EContractScreen'),
  EContractOtpScreen: code('EContractOtpScreen'),
  EServiceDetailsScreen: screenType<SigningArguments, boolean>('TiroLoanSignature', 'EServiceDetailsScreen'),
  EServiceSignatureScreen: screenType<SigningArguments, true>('TiroLoanSignature', 'EServiceSignatureScreen'),
  EServiceOtpScreen: code('EServiceOtpScreen'),
  EServiceCompletedScreen: screenType('TiroLoanSignature', 'EServiceCompletedScreen'),
};
