// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * The texts that the screens of this package can ask for by name. A plain text is a string; one
 * with a gap is a method that takes the value to put in. A member that is missing here can't be
 * used by a screen, as the type of `l10n` comes from this interface.
 */
interface Messages {
  readonly aadhaarNumberShouldBeLinked: string;
  readonly aadhaarOtpMessage: string;
  readonly accountHolderName: string;
  readonly accountNumber: string;
  readonly accountNumberDoesntMatch: string;
  readonly accountNumberMatches: string;
  readonly accountType: string;
  /**
   * Serves twice in the account form: as the title for a new account, and on the button at the
   * bottom whether the account is new or not.
   */
  readonly addBankDetails: string;
  /**
   * The hint above the account form where a served bank is needed, as long as no bank is chosen.
   */
  readonly addUpdateBankDetailErrorBannerMsg: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart1: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart2: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart3: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart4: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart5: string;
  readonly addUpdateBankDetailsTile: string;
  addUpdateBankDetailsTransactionInformationPart2(value1: Text): string;
  readonly adhaarEmandate: string;
  readonly authenticationModeSelectionMessage: string;
  /**
   * The hint where a bank with Aadhaar is needed: shown while no bank is chosen, and again once
   * the chosen branch has `eSign` false.
   */
  readonly bankAdhaarSupportErrorMessage: string;
  readonly bankAuthenticationModeFailed: string;
  readonly bankDetails: string;
  readonly bankName: string;
  readonly bankTitle: string;
  readonly branch: string;
  readonly cancelWord: string;
  readonly characterLimitExceeds: string;
  readonly chooseAnotherBank: string;
  /**
   * Stands below the code of the branch while that field is disabled for want of a bank.
   */
  readonly chooseBank: string;
  readonly city: string;
  readonly confirm: string;
  readonly congratulation: string;
  readonly continueAtBankText: string;
  readonly continueAtBankTitle: string;
  readonly continueWord: string;
  readonly contractNumber: string;
  readonly corporateName: string;
  readonly ddmDetailBottomMessage: string;
  readonly ddmDetailSubTitle: string;
  readonly ddmDetailTitle: string;
  readonly ddmRegistration: string;
  readonly debitCard: string;
  readonly declaration: string;
  readonly directDebitMandateForm: string;
  directDebitServiceUnsuccessfulMessage(value1: Text): string;
  readonly directDebitSetupFailedErrorMessage: string;
  directDebitThreeTimesFailureMessage(value1: Text): string;
  readonly downloadAgain: string;
  readonly downloadAndPrintForm: string;
  readonly downloadComplete: string;
  readonly downloadForm: string;
  readonly downloadMandateForm: string;
  readonly editDetails: string;
  readonly enter: string;
  readonly enterBankName: string;
  /**
   * Takes the translated name of a level of the directory, such as the text of `city`, not the
   * key.
   */
  enterNameOf(value1: Text): string;
  readonly errorMessageDataNotFound: string;
  fileStored(value1: Text): string;
  readonly findIfscCode: string;
  readonly frequency: string;
  readonly generalInstructions: string;
  readonly generalInstructionsPoints: string;
  readonly goToHomePage: string;
  readonly iAgreeToThe: string;
  readonly ifscCode: string;
  /**
   * Trimmed where it is shown, and followed there by one space and the code.
   */
  readonly ifscCodeCollon: string;
  readonly ifscCodeSupportedErrorMessage: string;
  readonly ifscNotFound: string;
  readonly ifscOfAnotherBank: string;
  readonly invalidAccountHolderName: string;
  /**
   * Also said of the repeated number, when that was left empty although the first one is filled
   * in.
   */
  readonly invalidAccountNumber: string;
  /**
   * Said of a code that is too short. One of full length that no branch has gets `ifscNotFound`.
   */
  readonly invalidIfscCode: string;
  readonly loan: string;
  readonly loanType: string;
  readonly mandateFormUpload: string;
  readonly mandateIsSetUp: string;
  readonly maximumAmountDeducted: string;
  readonly maximumAmountDeductedMessage: string;
  readonly nameTitle: string;
  readonly netBanking: string;
  readonly netbankingOrDirectDebitFasterMassage: string;
  /**
   * Has two uses: below a code whose problem is `noMandates`, and as a second paragraph under an
   * empty search made for a mandate.
   */
  readonly noBankFoundText: string;
  readonly noSearchResultFound: string;
  readonly openBankPage: string;
  readonly openForm: string;
  readonly openGallery: string;
  payPellorCardFeePayDdmSuccess(value1: Text): string;
  readonly personalLoan: string;
  readonly pictureNotUsable: string;
  readonly pleaseMakeSure: string;
  /**
   * The name of the bank is put behind it, after a space.
   */
  readonly pleaseProvideDetail: string;
  readonly pleaseProvideIfscDetail: string;
  readonly pleaseSelectBankFirst: string;
  /**
   * Used where the bank is settled beforehand. `pleaseSelectCityFirst` takes its place where the
   * customer chooses the bank too; the two texts for the state are split the same way.
   */
  readonly pleaseSelectCity: string;
  readonly pleaseSelectCityFirst: string;
  readonly pleaseSelectState: string;
  readonly pleaseSelectStateFirst: string;
  readonly preferredQuickDisbursal: string;
  readonly productCashLoan: string;
  readonly productLumarCard: string;
  readonly productPellorCard: string;
  readonly purpose: string;
  readonly rbiDisclaimer: string;
  readonly reEnterAccountNumber: string;
  readonly requestInitiated: string;
  readonly sampleForm: string;
  readonly saveForm: string;
  readonly savings: string;
  readonly scanAndUpload: string;
  readonly scanMandate: string;
  /**
   * Comes before the name of a level to form a title, in this order in each language.
   */
  readonly select: string;
  readonly selectAuthenticationMode: string;
  /**
   * A whole title, for choosing a bank outside of a mandate. The other titles are put together
   * from `select`.
   */
  readonly selectBankName: string;
  readonly selectFromEligibleBanks: string;
  readonly setupDdmUsingAdhaar: string;
  readonly setupDdmUsingScanMandate: string;
  readonly signHere: string;
  readonly signOnMarkedAreaNote: string;
  readonly signatureNote: string;
  readonly someThingWentWrong: string;
  readonly startDate: string;
  readonly state: string;
  readonly takePhoteUploadAgain: string;
  readonly takePhotoUpload: string;
  readonly takePictureSignedFormAndUpload: string;
  readonly takesFourDaysForDisbursal: string;
  readonly totalMonthlyAmount: string;
  readonly tryAgain: string;
  readonly uploadMandateForm: string;
  readonly useCamera: string;
  readonly userBankDetailsSubTitle: string;
  readonly utilityNumber: string;
  readonly viewSampleForm: string;
  readonly weHaveFetchIfsc: string;
  readonly willCheckLater: string;
  readonly willTryLater: string;
  readonly youNeedToGrantStoragePermission: string;
}

/**
 * `Messages` is gone at run time, so `operations` has to name the members that take a value. The
 * six names here are the six methods of the interface; a text that gains or loses its gap changes
 * in both places.
 */
export const L10nTiroDirectDebit = accessor<Messages>({
  package: 'tiro_direct_debit',
  operations: [
    'addUpdateBankDetailsTransactionInformationPart2',
    'directDebitServiceUnsuccessfulMessage',
    'directDebitThreeTimesFailureMessage',
    'enterNameOf',
    'fileStored',
    'payPellorCardFeePayDdmSuccess',
  ],
  catalogues: {
    // Each catalogue sits behind its own `import()`, so its JSON is loaded only when that function
    // is called.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
