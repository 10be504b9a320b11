import type { Result } from 'neverthrow';
import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { OtpServices } from 'sarvo_otp/screen';
import type { LoanJourney } from 'tiro_loan_shared/forms';
import type { ContractDocument, ContractDocumentFailure } from './signing/ContractDocument.ts';
import type { Visit } from './visit/Visit.ts';

/** The screen watches the step that it stands for. */
interface StepArguments extends ScreenArguments {
  readonly journey: LoanJourney;
}

export interface SigningArguments extends ScreenArguments {
  readonly applicationCode: string;
  /** Where the code goes; to the customer's own number where it is left out. */
  readonly otpPhoneNumber?: string | undefined;
}

export interface EContractArguments extends SigningArguments, StepArguments {}

export interface EServiceDetailsArguments extends SigningArguments, StepArguments {
  /** What the customer has yet to consent to, or why that is not known. */
  readonly check: Result<readonly ContractDocument[], ContractDocumentFailure>;
}

export interface SignatureCodeArguments extends ScreenArguments {
  readonly phoneNumber: string;
  readonly requestType: 'signatureContract' | 'signatureEService';
  /** Has the codes of this signature sent and checked. */
  readonly codes: OtpServices['repository'];
}

export interface PosCheckScreenArguments extends StepArguments, Visit {
  readonly applicationCode: string;
  /** The workflow's step while the screen is open. */
  readonly currentFormId: string;
}

const screen = screensOf('TiroLoanSignature');

/** `boolean`: true once the customer has done what it is for, and false where the back-end went on by itself. */
export const SignatureScreens = {
  EContractOtpScreen: screen<SignatureCodeArguments, string>('EContractOtpScreen'),
  EContractScreen: screen<EContractArguments, boolean>('EContractScreen'),
  EServiceCompletedScreen: screen('EServiceCompletedScreen'),
  EServiceDetailsScreen: screen<EServiceDetailsArguments, boolean>('EServiceDetailsScreen'),
  /** Closes with true if the customer wants to try again. */
  EServiceLoopErrorScreen: screen<undefined, true>('EServiceLoopErrorScreen'),
  EServiceOtpScreen: screen<SignatureCodeArguments, string>('EServiceOtpScreen'),
  EServiceSignatureScreen: screen<SigningArguments, true>('EServiceSignatureScreen'),
  LoanSignatureDemoScreen: screen('LoanSignatureDemoScreen'),
  PosCheckScreen: screen<PosCheckScreenArguments, boolean>('PosCheckScreen'),
};
