import type { PdfDocument } from 'kub_pdf';
import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { AuthMode } from './mandate/authModes.ts';
import type { Mandate, MandateAccount } from './mandate/Mandate.ts';

interface OfMandate extends ScreenArguments {
  readonly mandate: Mandate;
}

export interface AccountFormArguments extends OfMandate {
  /** What the form begins with. */
  readonly account?: MandateAccount | undefined;
  /** Why another bank has to be found. */
  readonly needs?: 'servedBank' | 'aadhaarBank' | undefined;
  /** How the customer wants to prove it, as far as they have said. */
  readonly authMode?: AuthMode | undefined;
}

export interface MandateAccountArguments extends OfMandate {
  readonly account: MandateAccount;
}

export interface MandateVisit {
  /** As the customer has corrected it. */
  readonly account: MandateAccount;
  /** Something may have happened to the mandate. */
  readonly hasTried: boolean;
}

export interface MandateSuccessArguments extends OfMandate {
  /** Who led the customer to the bank, for analytics. */
  readonly vendor?: string | undefined;
}

export interface BankPageArguments extends ScreenArguments {
  readonly eMandateId: string;
}

interface PhysicalScanMandateFormArguments extends ScreenArguments {
  readonly form: PdfDocument;
}

const screen = screensOf('TiroDirectDebit');

/** Those that only this package opens. */
export const DirectDebitScreens = {
  /** Closes with the account once it is complete. */
  AddUpdateBankDetailsScreen: screen<AccountFormArguments, MandateAccount>('AddUpdateBankDetailsScreen'),
  UserAccountDetailScreen: screen<MandateAccountArguments, MandateVisit>('UserAccountDetailScreen'),
  /** In browsers. Closes with true where the customer says that they have agreed. */
  BankPageScreen: screen<BankPageArguments, boolean>('BankPageScreen'),
  ScanMandateScreen: screen<MandateAccountArguments>('ScanMandateScreen'),
  PhysicalScanMandateForm: screen<PhysicalScanMandateFormArguments>('PhysicalScanMandateForm'),
  DdmSuccessScreen: screen<MandateSuccessArguments>('DdmSuccessScreen'),
} as const;
