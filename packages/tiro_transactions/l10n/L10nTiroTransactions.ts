// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * A message that stands by itself is a readonly string, and one that takes values is a method with
 * a Text for each. The names serve as keys elsewhere: introductions.ts and the list of providers
 * store them and read l10n by them, so a renamed message has to be renamed there too.
 */
interface Messages {
  readonly QR: string;
  readonly aclXclWorkingHardText: string;
  readonly aclxclInterestRate: string;
  addToClaim(value1: Text): string;
  readonly agree: string;
  readonly allSet: string;
  readonly backToHomepage: string;
  /**
   * Stands on the other button when payBill asks about an earlier payment. Its answer is false,
   * and of the answers to that question only this one lets a new payment begin.
   */
  readonly billPayAgain: string;
  /**
   * billEnd shows this for an end that is neither 'done' nor 'notDone', so the words have to hold
   * whether or not the money was paid.
   */
  readonly billUnknownText: string;
  readonly billUnknownTitle: string;
  readonly cardStatePendingText: string;
  /**
   * Used twice when paying a bill: to refuse in the Payoo consent, and to leave the question about
   * an earlier payment. The wording has to suit both.
   */
  readonly close: string;
  comodityLoanDocuments(value1: Text): string;
  readonly continueWord: string;
  contractNoId(value1: Text): string;
  readonly contractStatusUnknown: string;
  readonly contractualDocumentsDeliveryAdvice: string;
  customerName(value1: Text): string;
  readonly ebillsCompletePayment: string;
  readonly ebillsElectricity: string;
  readonly ebillsEnterBillingDetails: string;
  /**
   * Both values have the type Text, so the compiler does not notice when they are swapped. The
   * same goes for the other messages with two values, such as ofEmiPaid and topupFromTo.
   */
  ebillsHelperTextAmountBetween(value1: Text, value2: Text): string;
  ebillsHelperTextMinimumAmountOf(value1: Text): string;
  ebillsHelperTextPleaseEnterCharacters(value1: Text): string;
  ebillsHelperTextPleaseEnterDigits(value1: Text): string;
  ebillsHelperTextPleaseEnterUpToCharacters(value1: Text): string;
  ebillsHelperTextPleaseEnterUpToDigits(value1: Text): string;
  readonly ebillsHowItWorks: string;
  readonly ebillsPayBillsWithTarvel: string;
  readonly ebillsProcessPayment: string;
  readonly ebillsProvideAccountDetailsAndBillAmount: string;
  readonly ebillsSelectPaymentOption: string;
  /**
   * Also begins the name of a bill payment: if this reads 'Bills' and ebillsWater reads 'Water',
   * nameOf in payBill.ts gives 'Bills: Water' for NUOC.
   */
  readonly ebillsTitle: string;
  readonly ebillsTopUpYourPrepaidServicesAndEnjoy: string;
  readonly ebillsViewReceipt: string;
  readonly ebillsWater: string;
  readonly eloadBuyLoadWithTarvel: string;
  readonly eloadChooseYourLoad: string;
  readonly eloadCompletePayment: string;
  eloadCustomAmountDiscountHelpText(value1: Text): string;
  readonly eloadHowItWorks: string;
  eloadPleaseEnterDigits(value1: Text): string;
  readonly eloadProcessPayment: string;
  readonly eloadProvideNumberAmount: string;
  eloadSelectAnAmountBetween(value1: Text, value2: Text): string;
  readonly eloadSelectPaymentOption: string;
  /**
   * Also the whole name of a topup payment, which gets no second part.
   */
  readonly eloadTitle: string;
  readonly eloadTopUpYourPrepaidServicesAndEnjoy: string;
  readonly eloadViewReceipt: string;
  enterDigits(value1: Text): string;
  enterMaximumAmount(value1: Text): string;
  enterMinimumAmount(value1: Text): string;
  enterUpToDigits(value1: Text): string;
  readonly errorUnknown: string;
  readonly exportText: string;
  readonly goToSettings: string;
  readonly greatJob: string;
  readonly ifscCodeCollon: string;
  readonly lumarCantSendOpt: string;
  readonly lumarWrongOtp: string;
  readonly lumarWrongOtpMore: string;
  readonly makeAPayment: string;
  minimumOf(value1: Text): string;
  noLimitAvailableDescription(value1: Text): string;
  readonly noTransactions: string;
  ofEmiPaid(value1: Text, value2: Text): string;
  ofInstalmentsPaid(value1: Text, value2: Text): string;
  readonly payLaterNeededButton: string;
  readonly payLaterNeededText: string;
  readonly payLaterNeededTitle: string;
  readonly paymentFailed: string;
  readonly paymentFailedMsg: string;
  paymentSuccessBodyMessage(value1: Text): string;
  readonly paymentSuccessMsg: string;
  readonly paymentSucessful: string;
  readonly payooConsentBody: string;
  /**
   * Serves as the heading inside the consent sheet and as the label of the sheet itself.
   */
  readonly payooConsentTitle: string;
  readonly pellorCardOverview: string;
  readonly pellorWorkingHardText: string;
  phoneNumber(value1: Text): string;
  readonly pleaseProvideIfscDetail: string;
  posLoanWorkingHardText(value1: Text): string;
  readonly posloanInterestRateMonth: string;
  readonly posloanInterestRateYear: string;
  posloanPersonalLoanDetails(value1: Text): string;
  posloanYourPersonalLoan(value1: Text): string;
  promoCodeApplied(value1: Text): string;
  readonly qrCancelTransaction: string;
  readonly qrCancelTransactionMessage: string;
  readonly qrCancelTransactionNo: string;
  readonly qrCancelTransactionYes: string;
  readonly qrCodeInvalid: string;
  readonly qrCodeInvalidContent: string;
  readonly qrOkayBtn: string;
  readonly qrPermissionGoToSettingPopup: string;
  readonly qrPermissionOpenSettingPopup: string;
  readonly qrPermissionPopupTitle: string;
  readonly qrScanGuide: string;
  readonly qrScanLineUp: string;
  readonly qrTransactionExpired: string;
  readonly qrTransactionExpiredContent: string;
  readonly qrTransactionKivoPaylater: string;
  readonly qrWelcomeBody: string;
  readonly qrWelcomeConfirmPaymentBody: string;
  readonly qrWelcomeConfirmPaymentTitle: string;
  readonly qrWelcomeFrameBody: string;
  readonly qrWelcomeFrameTitle: string;
  readonly qrWelcomeHowItWorks: string;
  readonly qrWelcomeReviewBody: string;
  readonly qrWelcomeReviewTitle: string;
  readonly qrWelcomeTitle: string;
  qrWrongScannedContent(value1: Text): string;
  readonly rbiDisclaimer: string;
  readonly scanQr: string;
  readonly selfService: string;
  readonly serverError: string;
  setCustomAmountBtw(value1: Text, value2: Text): string;
  readonly systemErrorMessageBody: string;
  /**
   * Shown alone in a toast when the call to Payoo fails, without the body above, so it has to make
   * sense by itself.
   */
  readonly systemErrorMessageTitle: string;
  topupFromTo(value1: Text, value2: Text): string;
  transactionGenericErrorCode(value1: Text): string;
  transactionGenericTransNo(value1: Text): string;
  readonly tryAgain: string;
  upToOff(value1: Text): string;
  readonly upi: string;
  readonly value: string;
  readonly veryGood: string;
  readonly youArePayingMinimum: string;
  readonly yourInterestThisMonth: string;
  readonly yourMoneyWillBeCredited: string;
  readonly yourPellorCard: string;
  yourTotalMinPaymentIs(value1: Text): string;
}

/**
 * Types are gone at run time, so operations repeats the names of the methods in Messages, in the
 * same order, to tell which messages take values. A message that gains or loses its values has to
 * change in both places.
 */
export const L10nTiroTransactions = accessor<Messages>({
  package: 'tiro_transactions',
  operations: [
    'addToClaim',
    'comodityLoanDocuments',
    'contractNoId',
    'customerName',
    'ebillsHelperTextAmountBetween',
    'ebillsHelperTextMinimumAmountOf',
    'ebillsHelperTextPleaseEnterCharacters',
    'ebillsHelperTextPleaseEnterDigits',
    'ebillsHelperTextPleaseEnterUpToCharacters',
    'ebillsHelperTextPleaseEnterUpToDigits',
    'eloadCustomAmountDiscountHelpText',
    'eloadPleaseEnterDigits',
    'eloadSelectAnAmountBetween',
    'enterDigits',
    'enterMaximumAmount',
    'enterMinimumAmount',
    'enterUpToDigits',
    'minimumOf',
    'noLimitAvailableDescription',
    'ofEmiPaid',
    'ofInstalmentsPaid',
    'paymentSuccessBodyMessage',
    'phoneNumber',
    'posLoanWorkingHardText',
    'posloanPersonalLoanDetails',
    'posloanYourPersonalLoan',
    'promoCodeApplied',
    'qrWrongScannedContent',
    'setCustomAmountBtw',
    'topupFromTo',
    'transactionGenericErrorCode',
    'transactionGenericTransNo',
    'upToOff',
    'yourTotalMinPaymentIs',
  ],
  catalogues: {
    // Each catalogue sits behind a function, so its JSON is imported when that function is called
    // and not along with this module. The keys join language and country: en_VN and en_PH are both
    // English but have a file each.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
