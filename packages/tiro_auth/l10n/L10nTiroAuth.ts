// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

interface Messages {
  readonly afterLogoutDialogTitle: string;
  readonly agreeWithTermsTitle: string;
  readonly and: string;
  authManualDeduplicationStartedOutOfWorkingHours(value1: Text, value2: Text): string;
  readonly authErrorDialogCausedPermanentBlock: string;
  readonly authErrorDialogCausedTemporaryBlock: string;
  readonly authErrorDialogDeviceLimit: string;
  readonly authErrorDialogIncorrect: string;
  readonly authErrorDialogPermanentLockAttempt: string;
  readonly authErrorDialogTemporaryLockAttempt: string;
  readonly authHelpHotline: string;
  readonly authWelcome: string;
  readonly changePhoneCurrentPhoneHeadingSubtitle: string;
  readonly changePhoneNewPhoneHeadingTitle: string;
  readonly changePhoneUnableDialogText: string;
  readonly changePhoneUsernameHeadingSubtitle: string;
  readonly changePhoneUsernameHeadingTitle: string;
  readonly changePhoneUsernameTitle: string;
  readonly changePhoneSelfieSuccessButtonText: string;
  changePhoneSelfieSuccessHeadingSubtitle(value1: Text): string;
  readonly changePhoneSelfieSuccessHeadingTitle: string;
  readonly changePhoneSelfieSuccessScreenTitle: string;
  readonly changePhoneSelfieUnsuccessButtonText: string;
  readonly changePhoneSelfieUnsuccessHeadingSubtitle: string;
  readonly changePhoneSelfieUnsuccessHeadingTitle: string;
  readonly changePhoneSelfieUnsuccessScreenTitle: string;
  readonly changePhoneSelfieWaitingHeadingTitle: string;
  readonly confirm: string;
  readonly confirmUserDisablingEnterPassword: string;
  readonly contactTarvel: string;
  readonly continueToHomepageButtonText: string;
  readonly crossroadsHeadingSubtitle: string;
  readonly crossroadsHeadingTitle: string;
  readonly currentPinPassLabel: string;
  readonly dataConsentTitle: string;
  readonly doNotWriteDownOrShareYour: string;
  readonly duplicateAccountDialogTitle: string;
  readonly emailPickerNoSelection: string;
  readonly emailPickerTitle: string;
  readonly enableBiometricDialogConfirmButton: string;
  readonly enableBiometricReason: string;
  readonly enterPhoneToLogin: string;
  readonly errorCheckInternetConnection: string;
  readonly errorReachedMaximumAccountAllowed: string;
  readonly existingAccountDialogTitle: string;
  readonly forgotPinpass: string;
  readonly forgotUsernamePhoneHeadingSubtitle: string;
  readonly forgotUsernamePhoneHeadingTitle: string;
  readonly forgotUsernamePhoneInputHint: string;
  readonly forgotUsernameOrPassword: string;
  readonly forgotYourPassword: string;
  readonly forgotYourPin: string;
  readonly goBack: string;
  readonly goToHomeScreen: string;
  readonly goToHomepage: string;
  readonly hiThere: string;
  readonly iWantToRegister: string;
  readonly insiderForPublicUser: string;
  readonly login: string;
  readonly loginDialogIncorrectCredentialsTryAgain: string;
  readonly loginDialogNewDevice: string;
  readonly loginPasswordHeadingSubtitle: string;
  readonly loginPasswordHeadingTitle: string;
  readonly loginPasswordTitle: string;
  readonly loginPinHeading: string;
  readonly loginPinTitle: string;
  readonly logout: string;
  readonly logoutAnotherDeviceTitle: string;
  readonly logoutScreenHeading: string;
  readonly logoutScreenHeadingUserDisabling: string;
  readonly newPhoneSameAsCurrentBody: string;
  readonly newPhoneSameAsCurrentTitle: string;
  readonly newPinPassLabel: string;
  readonly newReenterPinPassLabel: string;
  readonly ofTarvel: string;
  readonly ok: string;
  readonly okGotIt: string;
  readonly otpButtonResendOtp: string;
  readonly otpConsentDialog: string;
  readonly otpEnterYourPhoneOtp: string;
  readonly otpOtpWrong: string;
  readonly pairLaterDialogPrimary: string;
  readonly pairLaterDialogSecodnary: string;
  readonly pairLaterDialogTertiary: string;
  readonly passwordValidationErrorDigitsLowerUperCaseLetters: string;
  readonly passwordValidationErrorLength: string;
  readonly passwordValidationErrorSpecialCharachters: string;
  readonly phoneInfoDialogTitle: string;
  readonly phoneUpdatedDialogButton: string;
  readonly phoneUpdatedDialogTitle: string;
  readonly pinConsecutiveCriteriaFourDigits: string;
  readonly pinConsecutiveCriteriaSixDigits: string;
  readonly pinPassDoesntMeetCriteria: string;
  readonly pinPassDontMatch: string;
  readonly pinPassLabel: string;
  readonly pinPassRecoveryPhoneForgotUsername: string;
  readonly pinPassRecoveryPhoneHeadingTitle: string;
  readonly pinPassRecoverySetPassHeadingSubtitle: string;
  readonly pinPassRecoverySetPassHeadingSubtitleReenter: string;
  readonly pinPassRecoverySetPassHeadingTitle: string;
  readonly pinPassRecoverySetPassHeadingTitleReenter: string;
  readonly pinPassRecoverySetPassTitle: string;
  readonly pinPassRecoverySuccessScreenHeadingSubtitle: string;
  readonly pinPassRecoverySuccessScreenHeadingTitle: string;
  readonly pinPassRecoverySuccessScreenTitle: string;
  readonly pinPassReset: string;
  readonly pinRepeatingCriteriaFourDigits: string;
  readonly pinRepeatingCriteriaSixDigits: string;
  readonly pinSetupCriteriaNotMatch: string;
  readonly pinSetupFirstEnterSubtitle: string;
  readonly pinSetupFirstEnterTitle: string;
  readonly pinSetupNotMatchNote: string;
  readonly pinSetupNote: string;
  readonly pinSetupPageTitle: string;
  readonly pinSetupReenterSubtitle: string;
  readonly pinSetupReenterTitle: string;
  readonly privacyPolicy: string;
  readonly privacyPolicyTitle: string;
  readonly provideMoreInformation: string;
  readonly reenterPinPassLabel: string;
  readonly resetPinPassLimitReached: string;
  readonly secondIdSetHeadingSubtitle: string;
  readonly secondIdSetTitle: string;
  readonly secondIdVerificaitonEmailIncorrectFormat: string;
  readonly secondIdVerificaitonLanIncorrectFormat: string;
  readonly secondIdVerificaitonPanIncorrectFormat: string;
  readonly secondIdVerificationBlocked: string;
  readonly secondIdVerificationDobOptionLabel: string;
  readonly secondIdVerificationDobSubtitle: string;
  readonly secondIdVerificationDriversLicenceInputLabel: string;
  readonly secondIdVerificationDriversLicenceOptionLabel: string;
  readonly secondIdVerificationEmailOptionLabel: string;
  readonly secondIdVerificationEmailSubtitle: string;
  readonly secondIdVerificationIdnumberInputLabel: string;
  readonly secondIdVerificationIdnumberOptionLabel: string;
  readonly secondIdVerificationInvalidCredentials: string;
  readonly secondIdVerificationKtpInputLabel: string;
  readonly secondIdVerificationKtpOptionLabel: string;
  readonly secondIdVerificationLoanaccountnumberInputLabel: string;
  readonly secondIdVerificationLoanaccountnumberOptionLabel: string;
  readonly secondIdVerificationMultipleAlternativSubtitle: string;
  readonly secondIdVerificationNoneInputLabel: string;
  readonly secondIdVerificationNoneOptionLabel: string;
  readonly secondIdVerificationNotCustomerButton: string;
  readonly secondIdVerificationPairLaterButton: string;
  readonly secondIdVerificationPancardInputLabel: string;
  readonly secondIdVerificationPancardOptionLabel: string;
  readonly secondIdVerificationPellorcardInputLabel: string;
  readonly secondIdVerificationPellorcardOptionLabel: string;
  readonly secondIdVerificationIdentityTitle: string;
  readonly secondIdentifierContinueButton: string;
  readonly secondIdentifierIdcardHint: string;
  readonly secondIdentifierIdcardLabel: string;
  readonly secondIdentifierKtpLabel: string;
  readonly secondIdentifierLanLabel: string;
  readonly secondIdentifierNotCustomerButton: string;
  readonly secondIdentifierPanHint: string;
  readonly secondIdentifierPanIncorrectFormat: string;
  readonly secondIdentifierPanLabel: string;
  readonly secondIdentifierSubtitleMultipleChoice: string;
  readonly secondIdentifierSubtitleOneChoice: string;
  readonly secondIdentifierTitle: string;
  readonly secondIdentifierAuthenticateVerificationTitle: string;
  readonly secondIdentifierCrossroadsDocumentOptionRetakeSubtitle: string;
  readonly secondIdentifierCrossroadsDocumentOptionRetakeTitle: string;
  readonly secondIdentifierCrossroadsHelpdeskOptionSubtitle: string;
  readonly secondIdentifierCrossroadsHelpdeskOptionTitle: string;
  readonly secondIdentifierCrossroadsIdentifyDocumentOptionSubtitle: string;
  readonly secondIdentifierCrossroadsIdentifyDocumentOptionTitle: string;
  readonly secondIdentifierCrossroadsIdentifySelfieOptionSubtitle: string;
  readonly secondIdentifierCrossroadsIdentifySelfieOptionTitle: string;
  readonly secondIdentifierCrossroadsSelfieOptionRetakeSubtitle: string;
  readonly secondIdentifierCrossroadsSelfieOptionRetakeTitle: string;
  readonly secondIdentifierCrossroadsSelfieSubtitle: string;
  readonly secondIdentifierCrossroadsSelfieTitle: string;
  secondIdentifierCrossroadsSubtitle(value1: Text): string;
  readonly secondIdentifierCrossroadsTitle: string;
  readonly secondIdentifierIdentifyErrorSubtitle: string;
  readonly secondIdentifierIdentifyErrorTitle: string;
  readonly secondIdentifierIdentifyManualDeduplicationSubtitle: string;
  readonly secondIdentifierIdentifyManualDeduplicationTitle: string;
  readonly secondIdentifierIdentifyVerificationSubtitle: string;
  readonly setPassNoOldDialogText: string;
  readonly setPasswordHeadingSubtitle: string;
  readonly setPasswordHeadingTitle: string;
  readonly setPasswordTitle: string;
  readonly signInPhoneNumberHint: string;
  readonly termsOfUse: string;
  readonly termsOfUseTitle: string;
  readonly tiroAuthModuleTitle: string;
  readonly truecallerMessageNetworkError: string;
  readonly truecallerMessageTechnicalError: string;
  readonly truecallerMessageTimeoutError: string;
  tryAgainIn(value1: Text): string;
  readonly unblockAccount: string;
  readonly unblockPhoneHeadingSubtitle: string;
  readonly unblockPhoneHeadingTitle: string;
  readonly unblockPhoneTitle: string;
  readonly unblockSuccessHeadingSubtitle: string;
  readonly unblockSuccessHeadingTitle: string;
  readonly unblockSuccessTitle: string;
  readonly userNotFoundDialogTitle: string;
  readonly userVerificationAgreeContinuing: string;
  readonly username: string;
  readonly usernameFieldLabel: string;
  readonly usernameGeneratorHeadingSubtitle: string;
  readonly usernameGeneratorHeadingTitle: string;
  readonly usernameGeneratorTitle: string;
  vindarPairingLockedDialog(value1: Text): string;
  readonly vindarPairingMoreInfoDialog: string;
  readonly vindarPairingNoMoreIdLeftDialog: string;
  welcomeBack(value1: Text): string;
  readonly welcomeVelmora: string;
  readonly yourPinPassHasBeenReset: string;
}

export const L10nTiroAuth = accessor<Messages>({
  package: 'tiro_auth',
  operations: [
    'authManualDeduplicationStartedOutOfWorkingHours',
    'changePhoneSelfieSuccessHeadingSubtitle',
    'secondIdentifierCrossroadsSubtitle',
    'tryAgainIn',
    'vindarPairingLockedDialog',
    'welcomeBack',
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
