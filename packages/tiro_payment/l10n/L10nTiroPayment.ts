// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

interface Messages {
  readonly Expired: string;
  readonly Payment: string;
  readonly accountHoldersName: string;
  readonly accountNo: string;
  readonly aclXclWorkingHardText: string;
  readonly aclxclInterestRate: string;
  readonly aclxclLatePayment: string;
  readonly aclxclNorvik: string;
  readonly aclxclNorvikFee: string;
  readonly aclxclPayNow: string;
  readonly aclxclTransactionId: string;
  readonly activating: string;
  readonly active: string;
  readonly actualBalance: string;
  readonly addReminderToCalendar: string;
  readonly addToCalendar: string;
  addToClaim(value1: Text): string;
  readonly allSet: string;
  readonly approved: string;
  readonly availableLumarLimit: string;
  readonly avoidPenalties: string;
  readonly backToHome: string;
  readonly backToHomepage: string;
  readonly balanceOverview: string;
  readonly bankAccount: string;
  readonly basicTroubleshooting: string;
  readonly billPayment: string;
  readonly billingDetails: string;
  readonly blocked: string;
  readonly building: string;
  readonly cardStatePendingText: string;
  readonly chooseAmount: string;
  readonly city: string;
  comodityLoanDocuments(value1: Text): string;
  readonly confirm: string;
  readonly continueString: string;
  readonly contractIntroFindOutMore: string;
  readonly contractIntroLumarDescription: string;
  readonly contractIntroLumarFaq: string;
  readonly contractIntroLumarFaqLink: string;
  readonly contractIntroLumarFirst: string;
  readonly contractIntroLumarFirstDescription: string;
  readonly contractIntroLumarSecond: string;
  readonly contractIntroLumarSecondDescription: string;
  readonly contractIntroLumarThird: string;
  readonly contractIntroLumarThirdDescription: string;
  readonly contractIntroLumarTitle: string;
  readonly contractIntroLumarVideo: string;
  readonly contractIntroLumarVideoLink: string;
  readonly contractIntroLumarWelcome: string;
  contractNoId(value1: Text): string;
  readonly contractStatusActive: string;
  readonly contractStatusApproved: string;
  readonly contractStatusCancelled: string;
  readonly contractStatusFinished: string;
  readonly contractStatusInPreProcess: string;
  readonly contractStatusInProcess: string;
  readonly contractStatusPaidOff: string;
  readonly contractStatusRejected: string;
  readonly contractStatusSigned: string;
  readonly contractStatusSold: string;
  readonly contractStatusUnknown: string;
  readonly contractStatusWrittenOff: string;
  readonly contractualDocumentsAmortizationSchedule: string;
  readonly contractualDocumentsApplicationForm: string;
  readonly contractualDocumentsChequeFirstPayment: string;
  readonly contractualDocumentsClientDocumentsBarcodes: string;
  readonly contractualDocumentsConsentToDp: string;
  readonly contractualDocumentsDeliveryAdvice: string;
  readonly contractualDocumentsDeliveryAdviceVas: string;
  readonly contractualDocumentsDirectDebitMandate: string;
  readonly contractualDocumentsEnrollmentApplication: string;
  readonly contractualDocumentsGtc: string;
  readonly contractualDocumentsInsConsent: string;
  readonly contractualDocumentsInsuranceApplicationForm: string;
  readonly contractualDocumentsInsuranceContract: string;
  readonly contractualDocumentsInsuranceCoverNote: string;
  readonly contractualDocumentsInsurancePolicy: string;
  readonly contractualDocumentsKycSheet: string;
  readonly contractualDocumentsLifeInsurancePremiumReceipt: string;
  readonly contractualDocumentsLumarApplicationForm: string;
  readonly contractualDocumentsLumarDrawdownRequestForm: string;
  readonly contractualDocumentsLumarLoanSummary: string;
  readonly contractualDocumentsPromissoryNote: string;
  readonly contractualDocumentsSanctionalLetter: string;
  readonly creditCardIsBlockedByBank: string;
  readonly creditCardIsBlockedByCollection: string;
  readonly creditCardIsBlockedByCustomer: string;
  readonly creditCardIsBlockedPermanent: string;
  readonly creditCardIsCanceled: string;
  readonly creditCardIsInactive: string;
  readonly creditCardIsRenewed: string;
  readonly creditCardNumberMasked: string;
  customerName(value1: Text): string;
  readonly dalvor: string;
  readonly dalvorMonthlyFee: string;
  readonly days: string;
  readonly debitCard: string;
  readonly discountedTransactionBody: string;
  readonly doubleDiscountMessage: string;
  readonly doubleDiscountTitle: string;
  readonly ebills: string;
  readonly ebillsElectricity: string;
  ebillsHelperTextAmountBetween(value1: Text, value2: Text): string;
  ebillsHelperTextMinimumAmountOf(value1: Text): string;
  ebillsHelperTextPleaseEnterCharacters(value1: Text): string;
  ebillsHelperTextPleaseEnterDigits(value1: Text): string;
  ebillsHelperTextPleaseEnterUpToCharacters(value1: Text): string;
  ebillsHelperTextPleaseEnterUpToDigits(value1: Text): string;
  readonly ebillsPayBillsWithTarvel: string;
  readonly ebillsTopUpYourPrepaidServicesAndEnjoy: string;
  readonly ebillsWater: string;
  readonly editChange: string;
  readonly electricityRatePower: string;
  readonly eloadBuyLoadWithTarvel: string;
  readonly eloadCheckout: string;
  readonly eloadCombos: string;
  readonly eloadCreditDebitCard: string;
  readonly eloadCustomAmount: string;
  readonly eloadData: string;
  readonly eloadOff: string;
  readonly eloadPaymentVerificationAccountBlocked: string;
  readonly eloadPaymentVerificationAccountBlockedMessage: string;
  readonly eloadPaymentVerificationCallHotlineButton: string;
  readonly eloadPaymentVerificationContactButton: string;
  readonly eloadPaymentVerificationCountdownMessage: string;
  readonly eloadPaymentVerificationEnterPin: string;
  readonly eloadPaymentVerificationFailedPinAccountBlocked: string;
  readonly eloadPaymentVerificationFailedPinFirstTime: string;
  readonly eloadPaymentVerificationForgotYourPin: string;
  readonly eloadPaymentVerificationManyFailedPinAttempts: string;
  readonly eloadPaymentVerificationPinWrong: string;
  readonly eloadPaymentVerificationScreenTitle: string;
  readonly eloadPaymentVerificationUnlockAccountButton: string;
  eloadPleaseEnterDigits(value1: Text): string;
  readonly eloadRegularLoad: string;
  eloadSelectAnAmountBetween(value1: Text, value2: Text): string;
  readonly eloadServiceTypeTitle: string;
  readonly eloadTitle: string;
  readonly eloadTopUpYourPrepaidServicesAndEnjoy: string;
  readonly eloads: string;
  readonly emailWasNotSent: string;
  readonly emiAmount: string;
  enterDigits(value1: Text): string;
  enterMaximumAmount(value1: Text): string;
  enterMinimumAmount(value1: Text): string;
  enterUpToDigits(value1: Text): string;
  readonly errorUnknown: string;
  readonly ewallet: string;
  readonly expiredPromoCode: string;
  readonly exportText: string;
  readonly facingProblem: string;
  readonly goToHomepage: string;
  readonly goToSettings: string;
  readonly greatJob: string;
  readonly headphones: string;
  readonly hideLegends: string;
  readonly holdBalance: string;
  readonly holiday: string;
  readonly howToClaimDiscount: string;
  readonly ifReportIssue: string;
  readonly ifscCode: string;
  readonly ifscCodeCollon: string;
  readonly inTermination: string;
  readonly instalmentNumber: string;
  readonly insufficientBalanceMoreThan1Option: string;
  readonly insufficientBalanceOnly1Option: string;
  readonly insufficientCreditLimitMoreThan1Option: string;
  readonly insufficientCreditLimitOnly1Option: string;
  readonly interestChargedOn: string;
  readonly invalid: string;
  readonly invalidPromoCode: string;
  readonly issueErrorFirstPart: string;
  readonly issueErrorSecondPart: string;
  readonly issueErrorThirdPart: string;
  readonly justPaid: string;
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
  readonly landmark: string;
  readonly last3Transactions: string;
  readonly lastPeriodRepayments: string;
  readonly lifeInsurance: string;
  readonly limitUsed: string;
  readonly loads: string;
  readonly loanInstallmentItemTypeCodeF: string;
  readonly loanInstallmentItemTypeCodeFt: string;
  readonly loanInstallmentItemTypeCodeI: string;
  readonly loanInstallmentItemTypeCodeIf: string;
  readonly loanInstallmentItemTypeCodeIt: string;
  readonly loanInstallmentItemTypeCodeO: string;
  readonly loanInstallmentItemTypeCodeP: string;
  readonly loanInstallmentItemTypeCodePp: string;
  readonly loanInstallmentItemTypeCodeS: string;
  readonly loanInstallmentItemTypeCodeSai: string;
  readonly loanInstallmentItemTypeCodeSt: string;
  readonly lumarCantSendOpt: string;
  readonly lumarCardIsBlocked: string;
  readonly lumarCardIsTerminated: string;
  readonly lumarConfirmationTerms1: string;
  readonly lumarConfirmationTerms2: string;
  readonly lumarLoan: string;
  readonly lumarLoanDocuments: string;
  readonly lumarLoanOverview: string;
  readonly lumarLowDrawdownLimit: string;
  readonly lumarTransactionId: string;
  readonly lumarWrongOtp: string;
  readonly lumarWrongOtpMore: string;
  readonly makeAPayment: string;
  readonly makeSureDocumentMatch: string;
  readonly mode: string;
  readonly monthlyInstalmentHistory: string;
  readonly monthlyInstalmentSchedule: string;
  readonly monthlyPaymentSchedule: string;
  readonly monthlyStatements: string;
  readonly net: string;
  readonly netBanking: string;
  readonly nextDueDate: string;
  readonly nextPaymentDueDate: string;
  readonly no: string;
  readonly noAccountDetailsDescription: string;
  readonly noAvailableStatements: string;
  readonly noAvailableTransactions: string;
  readonly noLimitAvailable: string;
  noLimitAvailableDescription(value1: Text): string;
  readonly noStatementsGeneratedYet: string;
  readonly noTransactions: string;
  readonly norvikFee: string;
  readonly notYourFault: string;
  ofEmiPaid(value1: Text, value2: Text): string;
  ofInstalmentsPaid(value1: Text, value2: Text): string;
  readonly ok: string;
  readonly okGotIt: string;
  readonly okayExclamation: string;
  readonly oneTimeProcessingFee: string;
  readonly outstandingBalance: string;
  readonly overdue: string;
  readonly ownFunds: string;
  readonly payAgain: string;
  readonly payNow: string;
  readonly paymentDateTime: string;
  readonly paymentDueDate: string;
  readonly paymentDueIn: string;
  readonly paymentFailedMsg: string;
  readonly paymentOverdue: string;
  readonly paymentProcessing: string;
  paymentSuccessBodyMessage(value1: Text): string;
  readonly paymentSummaryButtonConfirm: string;
  readonly paymentSummaryPaymentOption: string;
  readonly payooConsentBody: string;
  readonly payooConsentTitle: string;
  readonly payooContactsPermissionDescription: string;
  readonly pellorCard: string;
  readonly pellorCardOverview: string;
  readonly pellorCardReady: string;
  readonly pellorWorkingHardText: string;
  readonly personaAccident: string;
  readonly personaAccidentSubLabel: string;
  readonly personalLoan: string;
  readonly personalLoanDocuments: string;
  phoneNumber(value1: Text): string;
  readonly pinCode: string;
  readonly pleaseProvideIfscDetail: string;
  readonly pleaseSelectCityFirst: string;
  readonly pleaseSelectStateFirst: string;
  posLoanWorkingHardText(value1: Text): string;
  readonly posloanConsumer: string;
  readonly posloanInterestRateMonth: string;
  readonly posloanInterestRateYear: string;
  readonly posloanLatePayment: string;
  readonly posloanNorvik: string;
  readonly posloanNorvikFee: string;
  readonly posloanPayNow: string;
  posloanPersonalLoanDetails(value1: Text): string;
  readonly posloanTransactionId: string;
  posloanYourPersonalLoan(value1: Text): string;
  readonly postpaid: string;
  readonly prepaid: string;
  readonly processing: string;
  readonly processingLoader: string;
  readonly promoCodeAlreadyUsed: string;
  promoCodeApplied(value1: Text): string;
  readonly promoCodeAppliedToast: string;
  readonly promoCodeNotMeetSpent: string;
  readonly promoCodeUnsupportedPaymentOption: string;
  readonly promoCodeUnsupportedPaymentOptionMessage: string;
  readonly promoCodeUnsupportedPaymentOptionTitle: string;
  readonly promoCodeUnsupportedProduct: string;
  readonly provideCode: string;
  readonly pulsa: string;
  readonly qrCodeInvalid: string;
  readonly qrCodeInvalidContent: string;
  readonly qrNameId: string;
  readonly qrNamePh: string;
  readonly qrNotVisible: string;
  readonly qrNotVisibleContent: string;
  readonly qrPaymentSuccessMessageBody: string;
  readonly qrPermission: string;
  readonly qrPermissionOpenSettingPopup: string;
  readonly qrStoreInactiveBody: string;
  readonly qrStoreInactiveTitle: string;
  readonly qrUnclearContent: string;
  readonly qrWelcomeBody: string;
  readonly qrWelcomeClaimRewardsTitle: string;
  readonly qrWelcomeShopPayBody: string;
  readonly qrWelcomeShopPayTitle: string;
  readonly qrWelcomeStoreLogos: string;
  readonly qrWelcomeTitle: string;
  qrWrongScannedContent(value1: Text): string;
  readonly rbiDisclaimer: string;
  readonly readyToClaim: string;
  readonly recommendedDateNull: string;
  readonly redeemableAmount: string;
  readonly remainingLumarLimit: string;
  readonly repayAllNow: string;
  readonly repayLumarLoan: string;
  readonly repayNow: string;
  readonly repayOustandingAmount: string;
  readonly repayYourOustandingAmount: string;
  readonly resubmitDrawndownForm: string;
  readonly resultsFoundLabel: string;
  readonly sanctionalLetter: string;
  readonly savedBiller: string;
  readonly searchHistory: string;
  readonly seeDetails: string;
  readonly selectLowerAmount: string;
  readonly selectedAmountIsLessThanTheMinimum: string;
  readonly selectedLabel: string;
  readonly selfService: string;
  setCustomAmountBtw(value1: Text, value2: Text): string;
  readonly setUpNow: string;
  readonly sortNameAz: string;
  readonly sortNameZa: string;
  readonly speedometerPayLater: string;
  readonly speedometerSelectAmount: string;
  readonly speedometerSelectAmountMessage: string;
  readonly speedometerWellDone: string;
  readonly speedometerYourePayingAll: string;
  readonly speedometerYourePayingMore: string;
  readonly speedometerYourePayingSame: string;
  readonly state: string;
  readonly statementNotGenerated: string;
  readonly street: string;
  readonly successDownloaded: string;
  readonly tapConfirmPaymentBelow: string;
  readonly termMonths: string;
  readonly topSearches: string;
  readonly totalOutstandingAccountAmount: string;
  readonly transactionAccountDisconnectionBody: string;
  readonly transactionAccountDisconnectionTitle: string;
  readonly transactionAccountNotFoundBody: string;
  readonly transactionDetailsCopyBtn: string;
  readonly transactionDetailsDateProcessed: string;
  readonly transactionDetailsNo: string;
  readonly transactionDiscount: string;
  readonly transactionDuplicateBody: string;
  readonly transactionDuplicateTitle: string;
  transactionFailedBody(value1: Text): string;
  readonly transactionFeeDescription: string;
  readonly transactionFeeInfo: string;
  readonly transactionGenericBody: string;
  transactionGenericErrorCode(value1: Text): string;
  transactionGenericTransNo(value1: Text): string;
  readonly transactionId: string;
  readonly transactionInsufficientFundsBody1Credit: string;
  readonly transactionInsufficientFundsBody2Single: string;
  readonly transactionLimitBodyContent: string;
  readonly transactionMerchantNotRegisteredBodyContent: string;
  readonly transactionMerchantNotRegisteredBodyTitle: string;
  readonly transactionMode: string;
  readonly transactionNoPaymentOptionBody: string;
  readonly transactionNumber: string;
  readonly transactionPaymentStatusComplete: string;
  readonly transactionPaymentStatusPending: string;
  readonly transactionYourOrderSection: string;
  readonly underConstructionNotAvailableFeatureBody: string;
  readonly unknownMerchant: string;
  upToOff(value1: Text): string;
  readonly upi: string;
  readonly usedLimit: string;
  readonly value: string;
  readonly vasNotIncluded: string;
  readonly vasNotIncludedDescription: string;
  readonly veryGood: string;
  readonly viewDetails: string;
  readonly viewDetailsAndDocuments: string;
  readonly viewLegends: string;
  readonly weHaveFetchIfsc: string;
  readonly whatIsDalvor: string;
  readonly wishOptDalvor: string;
  readonly withdrawlAmount: string;
  readonly yes: string;
  readonly youArePayingMinimum: string;
  readonly youAreProtected: string;
  readonly youHaveNoGeneratedMonthlyBills: string;
  readonly youMustAcceptTerms: string;
  readonly yourInstalmentPlanNotSet: string;
  readonly yourInterestThisMonth: string;
  readonly yourMoneyWillBeCredited: string;
  readonly yourPellorCard: string;
  readonly yourPellorCardDocuments: string;
  readonly yourPersonalProtection: string;
  yourTotalMinPaymentIs(value1: Text): string;
}

export const L10nTiroPayment = accessor<Messages>({
  package: 'tiro_payment',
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
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
