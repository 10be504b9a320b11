// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * The texts of this package as one type for the seven catalogues below. A fixed text is a
 * `readonly` string; a text with a gap is a method that takes the filling as `value1` and returns
 * the finished string. The split has to agree with `operations` in the accessor: the ten methods
 * here are the ten names listed there. The type exists only while compiling and holds no words, so
 * a key added here alone gives no catalogue its text.
 */
interface Messages {
  readonly aZ: string;
  readonly accountVerification: string;
  readonly accountVerificationReferralCodeAdd: string;
  /**
   * Toast after a code has been set. An empty code leads to
   * `accountVerificationReferralCodeRemoved` instead.
   */
  readonly accountVerificationReferralCodeAdded: string;
  /**
   * `AccountVerificationView` passes the referral code itself, so a code "AB12" becomes the call
   * `accountVerificationReferralCodeAlert('AB12')`, shown as an info alert.
   */
  accountVerificationReferralCodeAlert(value1: Text): string;
  /**
   * Title of the only entry in `ReferralCodeMenu` while a code is set; without one the entry reads
   * `accountVerificationReferralCodeAdd`.
   */
  readonly accountVerificationReferralCodeRemove: string;
  readonly accountVerificationReferralCodeRemoved: string;
  readonly accountVerificationSubtitle: string;
  /**
   * Action of a `PictureSection`, handed over together with `edit`, which is for the completed
   * state.
   */
  readonly addDetails: string;
  readonly additionalDocuments: string;
  readonly addressSearchHint: string;
  readonly addressSubtext: string;
  readonly agentCallConsultation: string;
  readonly agreeTermsPolicies: string;
  readonly agreeTermsPoliciesPartThree: string;
  readonly agreeTermsPoliciesPartTwo: string;
  readonly alertFilterApplied: string;
  readonly alertFilterRemoved: string;
  readonly alertIdCardForm: string;
  readonly alertMissingDocs: string;
  readonly alertOldNid: string;
  readonly alertUtilityBill: string;
  readonly and: string;
  readonly apply: string;
  readonly appointmentDetails: string;
  appointmentDetailsDescription(value1: Text): string;
  readonly at: string;
  readonly back: string;
  readonly backToHome: string;
  readonly bankStatement: string;
  readonly bankStatementDesc: string;
  readonly bankStatementShort: string;
  readonly cameraAccess: string;
  readonly cameraPermissionDescription: string;
  readonly cancel: string;
  readonly cantConnectWitoutLocationPermission: string;
  readonly capture: string;
  readonly choosePreferedStore: string;
  readonly cir17SortBy: string;
  readonly claimYpurCreditCard: string;
  readonly close: string;
  readonly comeToStore: string;
  readonly confirm: string;
  /**
   * Footer button of the account verification page. A text called `continue` couldn't be
   * destructured into a local of the same name, as `JourneyFrame` does with its texts, because the
   * word is reserved.
   */
  readonly continueWord: string;
  readonly correspondenceAddress: string;
  readonly date: string;
  readonly dateBirth: string;
  readonly dateExpiry: string;
  readonly dateIssue: string;
  readonly details: string;
  /**
   * Kilometres and metres are separate messages, so the caller picks one of them before the value
   * goes in.
   */
  distanceAwayKm(value1: Text): string;
  distanceAwayM(value1: Text): string;
  readonly district: string;
  readonly doeExpired: string;
  readonly done: string;
  /**
   * Shared by `PictureSection` and the heading button of `StepSection`, so a new wording shows in
   * both.
   */
  readonly edit: string;
  readonly errMsgTechnicalReasons: string;
  readonly errorMsgMandatory: string;
  readonly female: string;
  readonly filter: string;
  readonly filterByCategory: string;
  readonly filterDistrict: string;
  readonly filterRegion: string;
  readonly filterStores: string;
  readonly filterSubtitle: string;
  readonly filterSubtitleTw: string;
  readonly filterTitle: string;
  readonly filterWard: string;
  readonly front: string;
  readonly gender: string;
  readonly goToHome: string;
  readonly goToSettings: string;
  readonly grantAccess: string;
  readonly highApprovalRate: string;
  readonly highApprovalRateSubtitle: string;
  readonly houseNumber: string;
  readonly houseRemarkIdCard: string;
  readonly iUnderstand: string;
  readonly idCard: string;
  readonly idCardBackInstructionPreview: string;
  readonly idCardCaptured: string;
  idCardCurrentAddressLabel(value1: Text): string;
  readonly idCardFrontInstructionPreview: string;
  readonly idCardInstruction: string;
  readonly idCardInstructionButton: string;
  readonly idCardInstructionDescription: string;
  readonly idCardInstructionDescriptionList: string;
  idCardMotherNameLabel(value1: Text): string;
  idCardNumberLabel(value1: Text): string;
  idCardPermanentAddressLabel(value1: Text): string;
  readonly idCardTaken: string;
  readonly idNumber: string;
  /**
   * Title of the account verification page when documents have to be uploaded again; otherwise it
   * is `accountVerification`.
   */
  readonly identificationRequired: string;
  readonly imageVerificationProblem: string;
  readonly important: string;
  readonly importantCalendarText: string;
  readonly importantCalendarTextCir17: string;
  importantIdText(value1: Text): string;
  readonly importantPhoneText: string;
  readonly instruction: string;
  readonly isCorrespondenceAddressSame: string;
  /**
   * Title of the notice that `JourneyFrame` shows when the journey has moved on by surprise;
   * `iUnderstand` is its button.
   */
  readonly journeyMovedOn: string;
  readonly laborContract: string;
  readonly laborContractDesc: string;
  readonly letUsKnowYourName: string;
  readonly loadingButtonText: string;
  readonly loadingMessage: string;
  readonly loadingTitle: string;
  readonly male: string;
  readonly manualDeduplication: string;
  readonly map: string;
  readonly medicalInsCard: string;
  readonly medicalInsCardDesc: string;
  readonly motherMaidenLastname: string;
  readonly nameRemarkIdCard: string;
  readonly nearest: string;
  readonly newEkycBackInstructions: string;
  readonly newEkycFrontInstructions: string;
  readonly newEkycHeaderSelfie: string;
  readonly no: string;
  readonly noStores: string;
  readonly noStoresDescription: string;
  readonly on: string;
  readonly ourAgentCallYou: string;
  readonly partnerStore: string;
  readonly payslip: string;
  readonly payslipDesc: string;
  readonly payslipShort: string;
  readonly pleaseCheckAppointment: string;
  readonly pleaseTurnDeviceLocation: string;
  readonly pleaseTurnDeviceLocationDescription: string;
  readonly posHeaderExistingUserSubtitle: string;
  readonly posHeaderExistingUserTitle: string;
  readonly posHeaderNonUnifiedSubtitle: string;
  readonly posHeaderNonUnifiedTitle: string;
  readonly primaryIdVerificationMessage: string;
  readonly proceed: string;
  readonly provideIdAndAddresses: string;
  readonly reachMaximumCapture: string;
  readonly region: string;
  readonly reportProblem: string;
  /**
   * Chip of a `StepSection` that isn't done. It covers two cases, a part not yet completed and a
   * completed one with errors, so the wording has to suit both.
   */
  readonly requiresUpdate: string;
  readonly reset: string;
  readonly residentialAddress: string;
  readonly retake: string;
  readonly retakeDialogContent: string;
  readonly retakeDialogTitle: string;
  readonly reviewId: string;
  readonly salesAgentConfirmAppointment: string;
  readonly saveImageProblem: string;
  readonly scoringOtpDialogText: string;
  readonly select: string;
  readonly selectAdditionalDocs: string;
  readonly selectAdditionalDocsSubtitle: string;
  readonly selectStoreToGetBike: string;
  readonly selfie: string;
  readonly selfieInstruction: string;
  readonly selfieInstructionButton: string;
  readonly selfieInstructionDescription: string;
  readonly selfieInstructionDescriptionList: string;
  readonly selfieInstructionPreview: string;
  readonly selfieIsTaken: string;
  readonly selfieNotTaken: string;
  readonly setDateAndTime: string;
  readonly socialInsurance: string;
  readonly socialInsuranceText: string;
  readonly sortBy: string;
  readonly stores: string;
  readonly street: string;
  readonly streetRemarkIdCard: string;
  readonly takePhoto: string;
  readonly time: string;
  readonly tryAgain: string;
  tryAgainAfter(value1: Text): string;
  readonly turnDeviceLocation: string;
  readonly unableToAccessCameraSubtittle: string;
  readonly unableToAccessCameraTittle: string;
  readonly update: string;
  readonly usePhoto: string;
  readonly utilityBills: string;
  readonly utilityBillsDesc: string;
  readonly utilityBillsShort: string;
  readonly viewPermissions: string;
  readonly visitPartnerStore: string;
  readonly vnDateBirth: string;
  readonly ward: string;
  readonly weAreExcited: string;
  readonly weHaveGotYourRequest: string;
  readonly wholeName: string;
  readonly yes: string;
  readonly yesCallMe: string;
  readonly yourName: string;
  readonly zA: string;
}

/**
 * One object is read in two ways: components pass it to `useL10n`, whereas `JourneyFrame` takes
 * texts straight from it inside an event callback, where no hook may be called. `operations`
 * repeats the names of the methods because `Messages` is erased at runtime and can't tell a method
 * from a string. A new text with a gap therefore concerns the interface, this list and the
 * catalogues; as a script writes this file, the change starts in the catalogues and the script is
 * run again.
 */
export const L10nTiroLoanShared = accessor<Messages>({
  package: 'tiro_loan_shared',
  operations: [
    'accountVerificationReferralCodeAlert',
    'appointmentDetailsDescription',
    'distanceAwayKm',
    'distanceAwayM',
    'idCardCurrentAddressLabel',
    'idCardMotherNameLabel',
    'idCardNumberLabel',
    'idCardPermanentAddressLabel',
    'importantIdText',
    'tryAgainAfter',
  ],
  catalogues: {
    // Each entry is a function around a dynamic `import()`, so a catalogue is loaded when its
    // function is called and not together with this module. The literal path lets a bundler find
    // the JSON file at build time, which a path put together from the locale would make harder.
    // Keys join language and region: `vi_VN` and `en_VN` are two languages for one region.
    vi_VN: () => import('./vi_VN.json'),
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    // The only region here with a single language. The other three have two each, which makes 3 ×
    // 2 + 1 = 7 catalogues.
    en_PH: () => import('./en_PH.json'),
  },
});
