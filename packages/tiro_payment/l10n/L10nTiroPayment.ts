// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * Plain messages are readonly strings, and those with values to fill in are methods. The arguments
 * are named by position only, so the catalogue text has to show which is which: two swapped values
 * pass the type check, as both are Text.
 */
interface Messages {
  readonly aclXclWorkingHardText: string;
  readonly aclxclInterestRate: string;
  readonly aclxclNorvikFee: string;
  /**
   * Like every method of this interface, it is named again in operations below. A message that
   * gains its first value or loses its last one has to change in both places.
   */
  addToClaim(value1: Text): string;
  readonly backToHomepage: string;
  /**
   * The spelling with one m is the key itself and is repeated in operations, so it cannot be
   * changed here alone.
   */
  comodityLoanDocuments(value1: Text): string;
  contractNoId(value1: Text): string;
  readonly contractualDocumentsDeliveryAdvice: string;
  customerName(value1: Text): string;
  readonly debtChanged: string;
  readonly debtChangedEdit: string;
  debtChangedPay(value1: Text): string;
  /**
   * Takes two values where debtChangedPay takes one and debtChanged none, so names that begin
   * alike do not share a shape.
   */
  debtChangedText(value1: Text, value2: Text): string;
  readonly doubleDiscountTitle: string;
  /**
   * Gives back the sentence only; no amount is compared with the two values here.
   */
  ebillsHelperTextAmountBetween(value1: Text, value2: Text): string;
  ebillsHelperTextMinimumAmountOf(value1: Text): string;
  ebillsHelperTextPleaseEnterCharacters(value1: Text): string;
  ebillsHelperTextPleaseEnterDigits(value1: Text): string;
  ebillsHelperTextPleaseEnterUpToCharacters(value1: Text): string;
  ebillsHelperTextPleaseEnterUpToDigits(value1: Text): string;
  readonly editChange: string;
  readonly eloadPaymentVerificationFailedPinAccountBlocked: string;
  readonly eloadPaymentVerificationFailedPinFirstTime: string;
  readonly eloadPaymentVerificationManyFailedPinAttempts: string;
  eloadPleaseEnterDigits(value1: Text): string;
  eloadSelectAnAmountBetween(value1: Text, value2: Text): string;
  /**
   * A key apart from ebillsHelperTextPleaseEnterDigits and eloadPleaseEnterDigits, so a new
   * wording for one leaves the others as they are.
   */
  enterDigits(value1: Text): string;
  enterMaximumAmount(value1: Text): string;
  enterMinimumAmount(value1: Text): string;
  enterUpToDigits(value1: Text): string;
  readonly exportText: string;
  readonly ifReportIssue: string;
  readonly instalmentNumber: string;
  readonly insufficientCreditLimitMoreThan1Option: string;
  readonly insufficientCreditLimitOnly1Option: string;
  readonly issueErrorFirstPart: string;
  readonly issueErrorSecondPart: string;
  readonly issueErrorThirdPart: string;
  readonly kivoPaymentSummaryAlert: string;
  kivoPaymentSummaryDifferent(value1: Text): string;
  readonly kivoPaymentSummaryDisabledAlert: string;
  readonly kivoPaymentSummaryKivoPaylater: string;
  kivoPaymentSummaryLimit(value1: Text): string;
  readonly kivoPaymentSummaryNotAvailable: string;
  readonly kivoPaymentSummaryOrder: string;
  readonly kivoPaymentSummarySelectedTermAlert: string;
  kivoPaymentSummaryTerm(value1: Text, value2: Text): string;
  readonly kivoPaymentSummaryTitle: string;
  kivoPaymentSummaryTotalWithInterest(value1: Text, value2: Text): string;
  readonly last3Transactions: string;
  readonly loads: string;
  readonly lumarConfirmationTerms1: string;
  readonly lumarConfirmationTerms2: string;
  noLimitAvailableDescription(value1: Text): string;
  /**
   * Has the same arguments as ofInstalmentsPaid, so the compiler does not notice when one is used
   * for the other.
   */
  ofEmiPaid(value1: Text, value2: Text): string;
  ofInstalmentsPaid(value1: Text, value2: Text): string;
  readonly ok: string;
  readonly paymentFailedMsg: string;
  paymentSuccessBodyMessage(value1: Text): string;
  readonly paymentSummaryButtonConfirm: string;
  readonly paymentSummaryPaymentOption: string;
  readonly payooConsentBody: string;
  readonly pellorWorkingHardText: string;
  phoneNumber(value1: Text): string;
  /**
   * Written with a capital L, unlike the posloan keys below. Keys are case-sensitive, so a search
   * that minds case finds only one of the two groups.
   */
  posLoanWorkingHardText(value1: Text): string;
  readonly posloanInterestRateMonth: string;
  readonly posloanNorvikFee: string;
  posloanPersonalLoanDetails(value1: Text): string;
  posloanYourPersonalLoan(value1: Text): string;
  promoCodeApplied(value1: Text): string;
  readonly qrNamePh: string;
  readonly qrStoreInactiveBody: string;
  readonly qrWelcomeBody: string;
  qrWrongScannedContent(value1: Text): string;
  readonly repayYourOustandingAmount: string;
  readonly resubmitDrawndownForm: string;
  readonly selectLowerAmount: string;
  setCustomAmountBtw(value1: Text, value2: Text): string;
  readonly transactionDuplicateBody: string;
  transactionFailedBody(value1: Text): string;
  transactionGenericErrorCode(value1: Text): string;
  transactionGenericTransNo(value1: Text): string;
  readonly transactionLimitBodyContent: string;
  upToOff(value1: Text): string;
  readonly upi: string;
  readonly value: string;
  readonly vasNotIncludedDescription: string;
  readonly youAreProtected: string;
  readonly yourMoneyWillBeCredited: string;
  yourTotalMinPaymentIs(value1: Text): string;
}

/**
 * The interface is gone at run time, so accessor cannot learn from it which messages take values.
 * The operations list tells it by name: upToOff takes a value and is listed, while upi is a plain
 * string and is not.
 */
export const L10nTiroPayment = accessor<Messages>({
  package: 'tiro_payment',
  operations: [
    'addToClaim',
    'comodityLoanDocuments',
    'contractNoId',
    'customerName',
    'debtChangedPay',
    'debtChangedText',
    'ebillsHelperTextAmountBetween',
    'ebillsHelperTextMinimumAmountOf',
    'ebillsHelperTextPleaseEnterCharacters',
    'ebillsHelperTextPleaseEnterDigits',
    'ebillsHelperTextPleaseEnterUpToCharacters',
    'ebillsHelperTextPleaseEnterUpToDigits',
    'eloadPleaseEnterDigits',
    'eloadSelectAnAmountBetween',
    'enterDigits',
    'enterMaximumAmount',
    'enterMinimumAmount',
    'enterUpToDigits',
    'kivoPaymentSummaryDifferent',
    'kivoPaymentSummaryLimit',
    'kivoPaymentSummaryTerm',
    'kivoPaymentSummaryTotalWithInterest',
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
    'transactionFailedBody',
    'transactionGenericErrorCode',
    'transactionGenericTransNo',
    'upToOff',
    'yourTotalMinPaymentIs',
  ],
  catalogues: {
    // The keys join language and country, and each function loads one JSON file when it is called.
    // These are the same seven locales as in the onboarding messages; a further one needs a line
    // here and a file beside it.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
