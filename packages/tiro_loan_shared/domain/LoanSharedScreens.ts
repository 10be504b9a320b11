import { type ScreenArguments, screenType } from 'sarvo_core';

/** Screens that steps of applications and signatures open. */
export const LoanSharedScreens = {
  IdCardInstruction: screenType<ScreenArguments>('TiroLoanShared', 'IdCardInstruction'),
  IdCardScan: screenType<ScreenArguments>('TiroLoanShared', 'IdCardScan'),
  /** Gives the code once it is found to be an employee's. */
  ReferralCodeScreen: screenType<undefined, string>('TiroLoanOriginationUnified', 'ReferralCodeScreen'),
  /** Gives `true` when the customer is ready. */
  SelfieInstruction: screenType<undefined, boolean>('TiroLoanShared', 'SelfieInstruction'),
};
