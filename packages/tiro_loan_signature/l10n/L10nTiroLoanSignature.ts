// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * The texts of this package by key. A text without slots is a property; one that needs values is a
 * method that returns the finished string, so it has to be called. A text that gains or loses its
 * slot changes from one form to the other, and each place that uses it has to change with it. Edit
 * the catalogues and run the script: a change made here by hand is lost when the file is written
 * again.
 */
interface Messages {
  readonly accountHolderName: string;
  readonly accountNumber: string;
  readonly accountType: string;
  readonly activateCardAction: string;
  readonly activateCardSubtitle: string;
  readonly activateCardTitle: string;
  readonly actualDisbursement: string;
  readonly adminFee: string;
  readonly annualFee: string;
  readonly annualRenewalFee: string;
  readonly annualizedPercentageRate: string;
  readonly applicationApproval: string;
  /**
   * Five keys for one kind of description, ending in Cash, CreditCard, Emi, Lumar and Pos. None
   * takes the product as a value, so the caller has to pick the key.
   */
  readonly applicationCompleteDescriptionCash: string;
  readonly applicationCompleteDescriptionCreditCard: string;
  readonly applicationCompleteDescriptionEmi: string;
  readonly applicationCompleteDescriptionLumar: string;
  readonly applicationCompleteDescriptionPos: string;
  readonly applicationCompleted: string;
  readonly applicationNumber: string;
  readonly autoDebitAction: string;
  readonly autoDebitSubtitle: string;
  readonly autoDebitTitle: string;
  readonly bankAccountSubtitle: string;
  readonly bankAccountTitle: string;
  readonly bankName: string;
  readonly baseMonthly: string;
  readonly billingDate: string;
  readonly borrowerProtectionPlan: string;
  readonly bringValidIds: string;
  readonly byTappingOnButton: string;
  readonly cameraPermissionDenyDialogMessage: string;
  readonly cancelTransactionDialogMessage: string;
  readonly cardAccountSubtitle: string;
  readonly cardAccountTitle: string;
  readonly cardTransactionLimitText: string;
  readonly cashLoanOfferSubtitle: string;
  /**
   * Takes a value, unlike `cashLoanOfferSubtitle` beside it, which is read as a property.
   */
  cashLoanOfferTitle(value1: Text): string;
  readonly cashSubtitle: string;
  readonly cashTitle: string;
  readonly clear: string;
  readonly confirm: string;
  readonly consentText: string;
  readonly continueLater: string;
  readonly continueToStore: string;
  readonly continueWord: string;
  readonly contractSignedText: string;
  readonly contractSignedTitle: string;
  readonly convenienceFee: string;
  /**
   * A key of its own, apart from `creditLimitTxt`: changing the text of one leaves the other as it
   * was.
   */
  readonly creditLimit: string;
  readonly creditLimitTxt: string;
  readonly currentAddress: string;
  readonly dateOfBirth: string;
  readonly deliveryTypeMyAddress: string;
  readonly deliveryTypeQuestion: string;
  readonly details: string;
  readonly directDebitSubtitle: string;
  readonly disbursementAmount: string;
  readonly disbursementDetails: string;
  readonly downpayment: string;
  readonly dueDate: string;
  readonly eWalletSubtitle: string;
  readonly eWalletTitle: string;
  readonly eContractConsentText: string;
  readonly eContractDetails: string;
  /**
   * The one text with two values. Both have the same type, so the compiler does not notice when
   * they are swapped; their order has to match the slots in the catalogues.
   */
  eContractDocumentNo(value1: Text, value2: Text): string;
  readonly eContractIAgree: string;
  readonly eContractNext: string;
  readonly eContractNextDocument: string;
  readonly eContractPrevious: string;
  readonly eContractReadToEnd: string;
  eContractReviewFilesDescription(value1: Text): string;
  readonly eServiceCompleted: string;
  readonly eServiceConsentText: string;
  readonly eServiceDetails: string;
  readonly eServiceDocumentReception: string;
  readonly eServiceEmail: string;
  readonly eServiceEnterYourEmail: string;
  readonly eServiceNotSignedOverlayText: string;
  readonly eServiceSignup: string;
  readonly eServiceThankYou: string;
  readonly eServiceYouHaveSigned: string;
  readonly efectiveDate: string;
  readonly email: string;
  readonly emailAddress: string;
  /**
   * Not the same key as `ofEveryMonth` further down, though both take one value. A change of
   * wording may concern both.
   */
  everyOfMonth(value1: Text): string;
  readonly financedAmount: string;
  readonly financialAssurancePlan: string;
  readonly firstDueDate: string;
  readonly firstMonthlyInstalment: string;
  readonly flatInterestRate: string;
  readonly fullNameLabel: string;
  readonly goToHomepage: string;
  readonly healthPackageTermsText: string;
  readonly idProofSubTitle: string;
  readonly idProofTitle: string;
  readonly ifscCode: string;
  readonly important: string;
  readonly importantContractText: string;
  /**
   * Of the three numbered texts only the second takes a value, so they can't be read in a loop as
   * if they were alike.
   */
  readonly importantText1: string;
  importantText2(value1: Text): string;
  readonly importantText3: string;
  readonly instalmentPlan: string;
  readonly instantOffersSubtitle: string;
  readonly instantOffersTitle: string;
  readonly interestRate: string;
  readonly interestRateFixedPeriod: string;
  readonly interestRateLumarPeriod: string;
  /**
   * Takes one value, as `interestRatePercent` does, while `interestRate` and the two period texts
   * are plain strings.
   */
  interestRatePa(value1: Text): string;
  interestRatePercent(value1: Text): string;
  readonly joiningFee: string;
  readonly lastDueDate: string;
  readonly loanAmountDisbursed: string;
  readonly loanAmountText: string;
  readonly loanContractNumber: string;
  readonly loanDisbursementSubtitle: string;
  readonly loanDisbursementSubtitleLumarEmi: string;
  readonly loanDisbursementTitle: string;
  readonly loanDisbursementTitleLumarEmi: string;
  loanSignatureSummaryLenderName(value1: Text): string;
  readonly loanTenure: string;
  readonly loanTerm: string;
  loanTermMonths(value1: Text): string;
  readonly lumarAccountDetails: string;
  /**
   * The four terms are separate keys and not a list. A fifth would appear on a screen only once
   * the code there reads it by name.
   */
  readonly lumarConfirmationTerms1: string;
  readonly lumarConfirmationTerms2: string;
  readonly lumarConfirmationTerms3: string;
  readonly lumarConfirmationTerms4: string;
  readonly lumarPay: string;
  readonly monthlyInstallment: string;
  readonly nextStepTitle: string;
  readonly norvikFee: string;
  ofEveryMonth(value1: Text): string;
  readonly okGotIt: string;
  readonly overConterAction: string;
  readonly overConterSubtitle: string;
  readonly overConterTitle: string;
  readonly payOnlineSubtitle: string;
  readonly payOnlineTitle: string;
  readonly paymentInformation: string;
  readonly paymentInformationBox: string;
  readonly paymentInformationText: string;
  readonly pellorLoanOfferSubtitle: string;
  /**
   * Built like `cashLoanOfferTitle`: the title takes a value, its subtitle none.
   */
  pellorLoanOfferTitle(value1: Text): string;
  perMonth(value1: Text): string;
  readonly personalInformation: string;
  readonly phone: string;
  readonly pleaseWaitDesciption: string;
  readonly posCheckScreenCaption: string;
  readonly posCheckSubtitle: string;
  readonly posCheckTitle: string;
  readonly posCheckTitlePickup: string;
  readonly privacyPolicy: string;
  readonly processingFee: string;
  readonly processingFeeTaxes: string;
  productApproved(value1: Text): string;
  /**
   * Plain text, whereas its neighbour ending in `Otp` needs a value. Going from one to the other
   * takes more than a change of name.
   */
  readonly productApprovedDescription: string;
  productApprovedDescriptionOtp(value1: Text): string;
  readonly productCashLoan: string;
  readonly productCompleted: string;
  readonly productCreditCard: string;
  readonly productLumarCard: string;
  readonly productPellorCard: string;
  readonly productProductLoan: string;
  readonly productRegistration: string;
  readonly productVastro: string;
  readonly productVirtualCard: string;
  readonly rbiDisclaimer: string;
  readonly recommendedPaymentDate: string;
  readonly remainingLumarLimit: string;
  readonly repaymentAlert: string;
  readonly repaymentOptionsSubtitle: string;
  readonly repaymentOptionsTitle: string;
  readonly securePackage: string;
  readonly setupDdmLoanDisbursed: string;
  readonly shoppingLimit: string;
  readonly signByDate: string;
  readonly signPadKeys: string;
  readonly signPadTitle: string;
  readonly signature: string;
  readonly somethingWentWrong: string;
  readonly specialPromo: string;
  specialPromoInterestRate(value1: Text): string;
  /**
   * Subtitle and title each take their own value, and nothing passes it from one to the other.
   */
  standaloneSignatureSubtitle(value1: Text): string;
  standaloneSignatureTitle(value1: Text): string;
  readonly statementChannel: string;
  readonly tapHere: string;
  readonly tarvelZoneAction: string;
  readonly tarvelZoneSubtitle: string;
  readonly tarvelZoneTitle: string;
  readonly tenureFixedPeriod: string;
  readonly tenureLumarPeriod: string;
  readonly termsAndConditions: string;
  readonly termsOfUse: string;
  readonly totalCashPayment: string;
  readonly totalInstallmentPerMonth: string;
  readonly totalMonthlyInstalment: string;
  readonly totalPrice: string;
  readonly totalPriceOfGoods: string;
  readonly transactionApplicationSuccessfulMessage: string;
  readonly transactionFee: string;
  readonly transactionFeeDesc: string;
  readonly transactionFeeInfo: string;
  /**
   * Expects its value from the caller, as do `loanTermMonths` and `validityYears`; the number
   * itself is not part of the catalogue's text.
   */
  upToMonths(value1: Text): string;
  readonly validity: string;
  validityYears(value1: Text): string;
  readonly vastroBannerText: string;
  readonly vastroBannerTitle: string;
  readonly vastroInfoAlertText: string;
  readonly vastroInterestRateText: string;
  readonly vastroLateFeeText: string;
  readonly vaze: string;
  readonly viewDetails: string;
  readonly viewHere: string;
  readonly visitUs: string;
  readonly visitUsIn: string;
  /**
   * The only one of the three `visitUs` texts that is called with a value.
   */
  visitUsOn(value1: Text): string;
  readonly yourDocumentsAreBeingPrepared: string;
}

/**
 * Types are gone at run time, so `Messages` can't tell the accessor which keys take values.
 * `operations` says it again: its twenty names are exactly the methods of the interface. The two
 * have to stay in step, which they do as long as the script writes both.
 */
export const L10nTiroLoanSignature = accessor<Messages>({
  package: 'tiro_loan_signature',
  operations: [
    'cashLoanOfferTitle',
    'eContractDocumentNo',
    'eContractReviewFilesDescription',
    'everyOfMonth',
    'importantText2',
    'interestRatePa',
    'interestRatePercent',
    'loanSignatureSummaryLenderName',
    'loanTermMonths',
    'ofEveryMonth',
    'pellorLoanOfferTitle',
    'perMonth',
    'productApproved',
    'productApprovedDescriptionOtp',
    'specialPromoInterestRate',
    'standaloneSignatureSubtitle',
    'standaloneSignatureTitle',
    'upToMonths',
    'validityYears',
    'visitUsOn',
  ],
  catalogues: {
    // Each catalogue is imported inside a function, so its JSON is loaded when that function is
    // called and not along with this module. The paths are written out in full, which lets a
    // bundler find the files.
    vi_VN: () => import('./vi_VN.json'),
    // The key joins language and country, so English occurs four times, once per country, and a
    // text corrected here stays as it was in the other three.
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    // The Philippines have English alone; the other three countries have a second language as
    // well.
    en_PH: () => import('./en_PH.json'),
  },
});
