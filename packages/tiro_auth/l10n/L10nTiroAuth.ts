// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * A text without gaps is a string to read, while one with gaps is a method that takes the values
 * and gives back the finished string. An interface leaves nothing behind when the program runs, so
 * the names of the methods stand a second time in `operations` below. The two have to agree: a
 * member that turns from a string into a method, or back, changes there as well.
 */
interface Messages {
  readonly afterLogoutDialogTitle: string;
  readonly and: string;
  readonly authManualDeduplicationStarted: string;
  /**
   * Both values are of type `Text`, so the compiler accepts them in either order and only their
   * place in the call tells them apart. Check the order against the catalogues before changing a
   * caller. The member above takes no values and is read, not called.
   */
  authManualDeduplicationStartedOutOfWorkingHours(value1: Text, value2: Text): string;
  readonly authCreateAccountButton: string;
  readonly authErrorDialogCausedPermanentBlock: string;
  /**
   * A plain string has no room for a remaining time. A caller that wants to show how long a lock
   * lasts needs a separate element for it, or one of the members that take a value.
   */
  readonly authErrorDialogCausedTemporaryBlock: string;
  readonly authErrorDialogDeviceLimit: string;
  readonly authErrorDialogIncorrect: string;
  readonly authErrorDialogPermanentLockAttempt: string;
  readonly authErrorDialogTemporaryLockAttempt: string;
  readonly authHelpForgotPassword: string;
  readonly authHelpForgotUsername: string;
  readonly authWelcome: string;
  readonly changePhoneCurrentPhoneHeadingSubtitle: string;
  readonly changePhoneCurrentPhoneHeadingTitle: string;
  readonly changePhoneCurrentPhoneTitle: string;
  readonly changePhoneNewPhoneHeadingTitle: string;
  readonly changePhoneNewPhoneTitle: string;
  readonly changePhoneUnableDialogText: string;
  readonly changePhoneUsernameHeadingSubtitle: string;
  readonly changePhoneUsernameHeadingTitle: string;
  readonly changePhoneUsernameTitle: string;
  /**
   * The success subtitle is called with a value, while its counterpart for the unsuccessful case
   * further down is a plain string. Code that picks between the two has to call one and read the
   * other.
   */
  changePhoneSelfieSuccessHeadingSubtitle(value1: Text): string;
  readonly changePhoneSelfieSuccessHeadingTitle: string;
  readonly changePhoneSelfieSuccessScreenTitle: string;
  readonly changePhoneSelfieUnsuccessHeadingSubtitle: string;
  readonly changePhoneSelfieUnsuccessHeadingTitle: string;
  readonly changePhoneSelfieUnsuccessScreenTitle: string;
  readonly confirm: string;
  readonly confirmButtonText: string;
  readonly confirmUserDisablingEnterPassword: string;
  readonly contactTarvel: string;
  readonly continueAsGuestButtonText: string;
  readonly continueString: string;
  readonly continueToHomepageButtonText: string;
  readonly continueWithoutPairing: string;
  readonly crossroadsHeadingSubtitle: string;
  readonly crossroadsHeadingTitle: string;
  readonly currentPinPassLabel: string;
  readonly deletionFailedDialogTitle: string;
  readonly doNotWriteDownOrShareYour: string;
  readonly duplicateAccountDialogTitle: string;
  readonly emailPickerNoSelection: string;
  readonly emailPickerTitle: string;
  readonly enableBiometricDialogConfirmButton: string;
  readonly enableBiometricDialogDismissButton: string;
  readonly enableBiometricDialogTitle: string;
  readonly enableBiometricReason: string;
  readonly enterPhoneNote: string;
  readonly enterPhoneToLogin: string;
  readonly errorCheckInternetConnection: string;
  readonly errorOnOurSide: string;
  readonly errorReachedMaximumAccountAllowed: string;
  readonly existingAccountDialogTitle: string;
  readonly forgotPinpass: string;
  readonly forgotUsernamePhoneHeadingSubtitle: string;
  readonly forgotUsernamePhoneHeadingTitle: string;
  readonly forgotUsernamePhoneTitle: string;
  readonly forgotUsernameOrPassword: string;
  readonly forgotYourPassword: string;
  readonly goBack: string;
  readonly goToHomeScreen: string;
  /**
   * This and the member above are separate entries, as is `continueToHomepageButtonText`. New
   * wording for one does not reach the others.
   */
  readonly goToHomepage: string;
  readonly hiThere: string;
  readonly iWantToRegister: string;
  readonly insiderForPublicUser: string;
  readonly login: string;
  readonly loginPasswordHeading: string;
  readonly loginPasswordHeadingSubtitle: string;
  readonly loginPasswordHeadingTitle: string;
  readonly loginPasswordTitle: string;
  readonly logout: string;
  readonly logoutAnotherDeviceTitle: string;
  readonly logoutScreenHeading: string;
  readonly logoutScreenHeadingUserDisabling: string;
  readonly newPhoneSameAsCurrentBody: string;
  readonly newPhoneSameAsCurrentTitle: string;
  readonly newPhoneTakenTitle: string;
  readonly newPinPassLabel: string;
  readonly newReenterPinPassLabel: string;
  readonly ofTarvel: string;
  readonly okGotIt: string;
  readonly otpConsentDialog: string;
  readonly pairLaterDialogPrimary: string;
  readonly pairLaterDialogSecodnary: string;
  readonly pairLaterDialogTertiary: string;
  readonly pairLaterDialogTitle: string;
  readonly password: string;
  readonly passwordMayBeNew: string;
  readonly passwordRuleMet: string;
  readonly passwordRuleNotMet: string;
  readonly passwordValidationErrorDigitsLowerUperCaseLetters: string;
  readonly passwordValidationErrorLength: string;
  readonly passwordValidationErrorSpecialCharachters: string;
  readonly phoneNumberScreenTitle: string;
  readonly phoneUpdatedDialogButton: string;
  readonly phoneUpdatedDialogTitle: string;
  /**
   * The number of digits is part of the name and not a value, so the caller chooses between this
   * member and the next. A PIN of another length would need a member of its own. The
   * `pinRepeatingCriteria` pair works the same way.
   */
  readonly pinConsecutiveCriteriaFourDigits: string;
  readonly pinConsecutiveCriteriaSixDigits: string;
  readonly pinPassDoesntMeetCriteria: string;
  readonly pinPassDontMatch: string;
  readonly pinPassLabel: string;
  readonly pinPassRecoveryPhoneForgotUsername: string;
  readonly pinPassRecoveryPhoneHeadingTitle: string;
  readonly pinPassRecoverySetPassHeadingSubtitle: string;
  readonly pinPassRecoverySetPassHeadingTitle: string;
  readonly pinPassRecoverySetPassTitle: string;
  readonly pinPassRecoverySuccessScreenHeadingSubtitle: string;
  readonly pinPassRecoverySuccessScreenHeadingTitle: string;
  readonly pinPassRecoverySuccessScreenTitle: string;
  readonly pinPassReset: string;
  readonly pinRepeatingCriteriaFourDigits: string;
  readonly pinRepeatingCriteriaSixDigits: string;
  readonly pinSetupFirstEnterSubtitle: string;
  readonly pleaseWaitDescription: string;
  readonly primaryPhoneNumber: string;
  readonly privacyPolicy: string;
  readonly provideMoreInformation: string;
  readonly reenterPinPassLabel: string;
  readonly resetPinPassLimitReached: string;
  readonly secondIdSetHeadingSubtitle: string;
  readonly secondIdSetHeadingTitle: string;
  readonly secondIdSetTitle: string;
  readonly secondIdSetWaitingTitle: string;
  readonly secondIdVerificaitonEmailIncorrectFormat: string;
  readonly secondIdVerificaitonLanIncorrectFormat: string;
  readonly secondIdVerificaitonPanIncorrectFormat: string;
  readonly secondIdVerificationBlocked: string;
  readonly secondIdVerificationConfirmButton: string;
  /**
   * The kinds of identifier do not all have the same set of texts. `Dob` and `Email` have an
   * option label and a subtitle but no input label, `None` has all three, and the others have an
   * input label and an option label. A lookup that builds the member name from the kind would
   * therefore find nothing for some of them.
   */
  readonly secondIdVerificationDobOptionLabel: string;
  readonly secondIdVerificationDobSubtitle: string;
  readonly secondIdVerificationDriversLicenceInputLabel: string;
  readonly secondIdVerificationDriversLicenceOptionLabel: string;
  readonly secondIdVerificationEmailOptionLabel: string;
  readonly secondIdVerificationEmailSubtitle: string;
  readonly secondIdVerificationHeading: string;
  readonly secondIdVerificationIdnumberInputLabel: string;
  readonly secondIdVerificationIdnumberOptionLabel: string;
  readonly secondIdVerificationInvalidCredentials: string;
  readonly secondIdVerificationKtpInputLabel: string;
  readonly secondIdVerificationKtpOptionLabel: string;
  readonly secondIdVerificationLoanaccountnumberInputLabel: string;
  readonly secondIdVerificationLoanaccountnumberOptionLabel: string;
  readonly secondIdVerificationMultipleAlternativSubtitle: string;
  readonly secondIdVerificationMultipleSubtitle: string;
  readonly secondIdVerificationNoneInputLabel: string;
  readonly secondIdVerificationNoneOptionLabel: string;
  readonly secondIdVerificationNoneSubtitle: string;
  readonly secondIdVerificationNotCustomerButton: string;
  readonly secondIdVerificationPairLaterButton: string;
  readonly secondIdVerificationPancardInputLabel: string;
  readonly secondIdVerificationPancardOptionLabel: string;
  readonly secondIdVerificationPellorcardInputLabel: string;
  readonly secondIdVerificationPellorcardOptionLabel: string;
  readonly secondIdVerificationTitle: string;
  readonly secondIdVerificationIdentityTitle: string;
  /**
   * The `secondIdentifier` members are a set apart from the `secondIdVerification` ones above,
   * even where the names nearly match: `secondIdentifierKtpLabel` and
   * `secondIdVerificationKtpInputLabel` are two entries. A change of wording may have to be made
   * in both.
   */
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
  readonly secondIdentifierAuthenticateVerificationSubtitle: string;
  readonly secondIdentifierAuthenticateVerificationTitle: string;
  /**
   * The options come in pairs of a subtitle and a title, and a retake has its own pair beside the
   * `Identify` one. Take both texts from the same pair, since the types do not stop a caller from
   * mixing them.
   */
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
  /**
   * Only the subtitle has a gap to fill, so it is called with a value while the title below is
   * read.
   */
  secondIdentifierCrossroadsSubtitle(value1: Text): string;
  readonly secondIdentifierCrossroadsTitle: string;
  readonly secondIdentifierIdentifyErrorSubtitle: string;
  readonly secondIdentifierIdentifyErrorTitle: string;
  readonly secondIdentifierIdentifyManualDeduplicationSubtitle: string;
  readonly secondIdentifierIdentifyManualDeduplicationTitle: string;
  readonly secondIdentifierIdentifyVerificationSubtitle: string;
  readonly secondIdentifierIdentifyVerificationTitle: string;
  readonly setPassNoOldDialogText: string;
  readonly setPasswordDateOfBirthDialog: string;
  readonly setPasswordHeadingSubtitle: string;
  readonly setPasswordHeadingTitle: string;
  readonly setPasswordTitle: string;
  readonly startAgain: string;
  readonly termsOfUse: string;
  readonly tookTooLongText: string;
  readonly tookTooLongTitle: string;
  readonly tryAgain: string;
  /**
   * Not a longer form of `tryAgain` above, which is read as it stands. This one has to be called,
   * and used without a call it is a function and not a text.
   */
  tryAgainIn(value1: Text): string;
  readonly unblockAccount: string;
  /**
   * The string holds the value it was given at the call and does not change afterwards. A display
   * that counts down has to call this again for each new value.
   */
  unblockCountdown(value1: Text): string;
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
  /**
   * The one member of the three `vindarPairing` texts that takes a value.
   */
  vindarPairingLockedDialog(value1: Text): string;
  readonly vindarPairingMoreInfoDialog: string;
  readonly vindarPairingNoMoreIdLeftDialog: string;
  welcomeBack(value1: Text): string;
  readonly yourPinPassHasBeenReset: string;
}

/**
 * Ties the types above to what exists at run time: the names of the members that take values, and
 * a loader for each locale. `parts.ts` exports this accessor, so a renamed member can also break
 * callers beyond the sign-in screens. New texts begin in the catalogues, because the next run of
 * the script writes this file again and drops changes made by hand.
 */
export const L10nTiroAuth = accessor<Messages>({
  package: 'tiro_auth',
  operations: [
    'authManualDeduplicationStartedOutOfWorkingHours',
    'changePhoneSelfieSuccessHeadingSubtitle',
    'secondIdentifierCrossroadsSubtitle',
    'tryAgainIn',
    'unblockCountdown',
    'vindarPairingLockedDialog',
    'welcomeBack',
  ],
  catalogues: {
    // Each entry is a function around a dynamic import, so naming a locale here does not load its
    // catalogue. The file is fetched when the function is first called, and later calls get the
    // module that is already loaded.
    vi_VN: () => import('./vi_VN.json'),
    // English has one catalogue for each country and no common one, so a changed English text may
    // need the same change in `en_ID`, `en_IN` and `en_PH`.
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    // The Philippines have English alone, while the other three countries have a local language
    // beside it.
    en_PH: () => import('./en_PH.json'),
  },
});
