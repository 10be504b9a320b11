// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

interface Messages {
  readonly aadhaarNumberShouldBeLinked: string;
  readonly aadhaarOtpMessage: string;
  readonly accountType: string;
  readonly addBankDetails: string;
  readonly addUpdateBankDetailErrorBannerMsg: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart1: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart2: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart3: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart4: string;
  readonly addUpdateBankDetailsTermsDisclaimerPart5: string;
  readonly addUpdateBankDetailsTile: string;
  readonly adhaarEmandate: string;
  readonly authenticationModeSelectionMessage: string;
  readonly bankAdhaarSupportErrorMessage: string;
  readonly bankAuthenticationModeFailed: string;
  readonly bankDetails: string;
  readonly bankTitle: string;
  readonly branch: string;
  readonly cancelWord: string;
  readonly chooseAnotherBank: string;
  readonly city: string;
  readonly confirm: string;
  readonly congratulation: string;
  readonly ddmDetailBottomMessage: string;
  readonly debitCard: string;
  readonly directDebitMandateForm: string;
  readonly directDebitSetupFailedErrorMessage: string;
  directDebitThreeTimesFailureMessage(value1: Text): string;
  readonly downloadComplete: string;
  readonly editDetails: string;
  readonly enter: string;
  readonly findIfscCode: string;
  readonly generalInstructions: string;
  readonly generalInstructionsPoints: string;
  readonly goShopping: string;
  readonly goToHomePage: string;
  readonly iAgreeToThe: string;
  readonly ifscCode: string;
  readonly ifscCodeCollon: string;
  readonly ifscCodeSupportedErrorMessage: string;
  readonly invalidIfscCode: string;
  readonly loan: string;
  readonly mandateFormUpload: string;
  readonly maximumAmountDeductedMessage: string;
  readonly nameTitle: string;
  readonly netBanking: string;
  readonly netbankingOrDirectDebitFasterMassage: string;
  payPellorCardFeePayDdmSuccess(value1: Text): string;
  readonly personalLoan: string;
  readonly pleaseMakeSure: string;
  readonly preferredQuickDisbursal: string;
  readonly productCashLoan: string;
  readonly productLumarCard: string;
  readonly productPellorCard: string;
  readonly rbiDisclaimer: string;
  readonly sampleForm: string;
  readonly scanAndUpload: string;
  readonly scanMandate: string;
  readonly select: string;
  readonly selectAuthenticationMode: string;
  readonly selectFromEligibleBanks: string;
  readonly setupDdmUsingAdhaar: string;
  readonly setupDdmUsingScanMandate: string;
  readonly signOnMarkedAreaNote: string;
  readonly signatureNote: string;
  readonly someThingWentWrong: string;
  readonly state: string;
  readonly takePhotoUpload: string;
  readonly takesFourDaysForDisbursal: string;
  readonly tryAgain: string;
  readonly userBankDetailsSubTitle: string;
  readonly willTryLater: string;
  readonly youNeedToGrantStoragePermission: string;
}

export const L10nTiroDirectDebit = accessor<Messages>({
  package: 'tiro_direct_debit',
  operations: [
    'directDebitThreeTimesFailureMessage',
    'payPellorCardFeePayDdmSuccess',
  ],
  catalogues: {
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
