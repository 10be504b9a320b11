// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * The texts that components read through useL10n. As the file is generated, a key is added or
 * renamed in the catalogues and then written again; a change made here by hand is lost with the
 * next run. Renaming a key also means changing each place that reads it, including tables that
 * hold the key as a string.
 */
interface Messages {
  readonly accountHolderName: string;
  readonly accountNotKnown: string;
  readonly accountNumber: string;
  readonly accountType: string;
  readonly accoutNameOnlyText: string;
  readonly addBankAccText: string;
  readonly addBankDeclarationTxt: string;
  readonly addBankDetails: string;
  readonly addBankDetailsSubtitle: string;
  readonly addBankDetailsTitle: string;
  /**
   * BankValidationView puts a space after this text and the linked documents behind it, so it has
   * to read as the start of a sentence.
   */
  readonly agreeToCheck: string;
  readonly bankAccountVerification: string;
  readonly bankAccountVerificationYodlee: string;
  readonly bankValidation: string;
  readonly bankValidationBack: string;
  readonly bankValidationCancel: string;
  readonly bankValidationContinue: string;
  readonly bankValidationHeadingInternetBanking: string;
  readonly bankValidationHeadingPdfStatement: string;
  readonly bankValidationYodlee: string;
  readonly basicTrubleTxt: string;
  readonly cannotVerifyTxt: string;
  readonly confirm: string;
  readonly enterBankName: string;
  readonly gotohomeTxt: string;
  readonly howToProveAccount: string;
  readonly iGiveConsent: string;
  readonly ifIssuePersistTxt: string;
  readonly ifscCode: string;
  readonly ifscSuffix: string;
  readonly invalidAccountHolderNameError: string;
  readonly invalidAccountNumberError: string;
  readonly invalidIfscCodeError: string;
  readonly manualEntryEnterMissingData: string;
  readonly manualEntryErrorTitle: string;
  readonly manualEntryMissingData: string;
  readonly onlySavingsAccText: string;
  readonly openStatementsPage: string;
  readonly processingLoader: string;
  readonly productCashLoan: string;
  readonly productCreditCard: string;
  readonly productLumarCard: string;
  readonly productPellorCard: string;
  readonly productProductLoan: string;
  readonly productVirtualCard: string;
  readonly provideSalaryAccountDetails: string;
  /**
   * Trimmed by BankValidationView, which uses it as the last piece of its consent sentence.
   */
  readonly rbiDesclaimer: string;
  readonly resubmitTxt: string;
  readonly retryTxt: string;
  readonly savings: string;
  readonly securlyAccessText: string;
  readonly selectBank: string;
  readonly selectBankName: string;
  readonly selectBankPageTitle: string;
  readonly statementsPageText: string;
  readonly statementsPageTitle: string;
  readonly tellUsTxt: string;
  readonly tryAgain: string;
  /**
   * Read through the modeTexts table of BankValidationView, so a search for it as a property of
   * l10n misses that use.
   */
  readonly uploadLastSixMonthPdf: string;
  readonly uploadPdfStatements: string;
  readonly verifyBankAccountAndIncome: string;
  readonly verifyBankDetailLoaderText: string;
  readonly verifyViaInternetBanking: string;
}

/**
 * Each catalogue is a function around import(), so its file is loaded only once that function is
 * called, not together with this module.
 */
export const L10nTiroBankValidation = accessor<Messages>({
  package: 'tiro_bank_validation',
  operations: [],
  catalogues: {
    // The keys join language and country. English therefore stands here four times, and a wording
    // can differ between countries.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
