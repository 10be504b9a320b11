import { type ScreenArguments, screenType } from 'sarvo_core';
import type { Visit } from './visit/Visit.ts';

export interface PosCheckScreenArguments extends ScreenArguments, Visit {
  readonly applicationCode: string;
  /** The workflow's step while the screen is open. */
  readonly currentFormId: string;
}

/** What stands before the signature. */
export const SignatureScreens = {
  /** Closes with true if the customer wants to try again. */
  EServiceLoopErrorScreen: screenType<undefined, boolean>('TiroLoanSignature', 'EServiceLoopErrorScreen'),
  LoanSignatureDemoScreen: screenType('TiroLoanSignature', 'LoanSignatureDemoScreen'),
  /** Closes with true once the customer can sign, and with false where the back-end went on by itself. */
  PosCheckScreen: screenType<PosCheckScreenArguments, boolean>('TiroLoanSignature', 'PosCheckScreen'),
};
