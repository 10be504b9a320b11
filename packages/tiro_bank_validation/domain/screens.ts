import { screensOf } from 'sarvo_core';
import type { AccountCheck, CheckedAccount } from './AccountCheck.ts';
import type { BankValidationMode } from './BankAnalysis.ts';

export interface BankValidationScreenArguments extends AccountCheck {
  /** The customer wants another account than the one that is checked already. */
  readonly isAnother: boolean;
}

export interface StatementsArguments extends AccountCheck {
  readonly validationMode: BankValidationMode;
  /** Of the text that the customer has agreed to. */
  readonly consentVersion: string;
}

export interface StatementsPageArguments extends StatementsArguments {
  /** Hears which firm's turn it is, for analytics. */
  readonly onOpened: (partner: string) => void;
}

/** Without a mode, the firm has the statements already. */
export type BankAnalysisScreenArguments = AccountCheck &
  Partial<Pick<StatementsArguments, 'validationMode' | 'consentVersion'>>;

export interface ManualEntryArguments extends AccountCheck {
  /** Otherwise a firm has read the statements, and something was missing there. */
  readonly isAddBankDetails: boolean;
}

const screen = screensOf('TiroBankValidation');

/** Each but the page and the error closes with the account, or with nothing where the customer leaves. */
export const BankValidationScreens = {
  BankValidationScreen: screen<BankValidationScreenArguments, CheckedAccount>('BankValidationScreen'),
  BankAnalysisScreen: screen<BankAnalysisScreenArguments, CheckedAccount>('BankAnalysisScreen'),
  /** Closes with whether the firm has sent the customer back. */
  BankValidationWebViewScreen: screen<StatementsPageArguments, boolean>('BankValidationWebViewScreen'),
  SelectBankScreen: screen<AccountCheck, CheckedAccount>('SelectBankScreen'),
  BankValidationManualEntryScreen: screen<ManualEntryArguments, CheckedAccount>(
    'BankValidationManualEntryScreen',
  ),
  ErrorScreen: screen('ErrorScreen'),
};
