/*
 * Holds the dialogs of the sign-in, recovery and password journeys as plain data: which texts they
 * show, which buttons they have and where a button leads. Nothing is opened here. Code that
 * explains a failure picks a name from the table, and showAuthDialog looks the name up, translates
 * its text keys and builds the buttons. The types tie the parts together: text keys must exist in
 * L10nTiroAuth, destinations come from a fixed list, and the names are derived from the table
 * itself.
 */
import type { TextKey } from 'sarvo_l10n';
import type { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

/**
 * Keys and not finished texts, so the language is settled when a dialog is shown and a misspelt
 * key fails the type check.
 */
type TextName = TextKey<typeof L10nTiroAuth>;

/**
 * Either leads somewhere or closes the dialog, not both: with leadsTo set, showAuthDialog calls
 * the matching function instead of closing with a result.
 */
interface DialogButton {
  readonly text: TextName;
  /** Closes the dialog when left out. */
  readonly leadsTo?: 'contacts' | 'firstStep' | 'forgottenPassword' | 'home' | 'signIn' | 'unblockAccount';
  /**
   * Names the button alone; the dialog has a testID of its own.
   */
  readonly testID?: string;
}

/**
 * The title and the main button are required, so there is a way out even of a dialog that ignores
 * Back. What is left out is not drawn, and isDismissible counts as false.
 */
export interface AuthDialog {
  readonly title: TextName;
  readonly body?: TextName;
  /**
   * Closing by this button is what showAuthDialog reports as true. It recognises the button by its
   * text, so no other button of the same dialog may carry the same text.
   */
  readonly primary: DialogButton;
  /**
   * Closes with false if it leads nowhere, just as the tertiary one does.
   */
  readonly secondary?: DialogButton;
  readonly tertiary?: DialogButton;
  /** Whether Back and a tap beside the dialog close it. */
  readonly isDismissible?: boolean;
  readonly testID?: string;
}

/**
 * Leads nowhere, so as the main button it closes with true, and as the tertiary one, as in
 * temporaryLockAttempt, with false. The testID key is left out altogether when none is given,
 * instead of being there as undefined.
 */
const ok = (testID?: string): DialogButton => ({ text: 'okGotIt', ...(testID && { testID }) });
/**
 * Needs its return type: without it leadsTo would widen to string and the entries below would no
 * longer fit AuthDialog.
 */
const unblock = (testID?: string): DialogButton => ({
  text: 'unblockAccount',
  leadsTo: 'unblockAccount',
  ...(testID && { testID }),
});
/**
 * Stands as the main button in unableToChangePhone and as the tertiary one elsewhere, so it must
 * not rely on the result of the dialog.
 */
const contact = (testID?: string): DialogButton => ({
  text: 'contactTarvel',
  leadsTo: 'contacts',
  ...(testID && { testID }),
});

/**
 * Small differences between entries matter. Both unexpectedTryAgain and passwordNotSent offer
 * tryAgain and goBack under one title, but goBack leads to the sign-in in the first and merely
 * closes with false in the second, where the caller has to act on it. Likewise
 * incorrectSinceChange is incorrect with a body added, under the same testID. The closing "as
 * const satisfies" checks each entry against AuthDialog and still keeps the exact keys, which a
 * plain Record annotation would lose.
 */
export const authDialogs = {
  incorrect: {
    title: 'authErrorDialogIncorrect',
    primary: ok('__authErrorIncorrectDialogOkButton__'),
    testID: '__authErrorIncorrectDialog__',
  },
  incorrectSinceChange: {
    title: 'authErrorDialogIncorrect',
    body: 'passwordMayBeNew',
    primary: ok('__authErrorIncorrectDialogOkButton__'),
    testID: '__authErrorIncorrectDialog__',
  },
  temporaryLockAttempt: {
    title: 'authErrorDialogTemporaryLockAttempt',
    primary: unblock(),
    tertiary: ok('__authErrorTempLockAttemptDialogOkButton__'),
    testID: '__authErrorTempLockAttemptDialog__',
  },
  permanentLockAttempt: {
    title: 'authErrorDialogPermanentLockAttempt',
    primary: unblock('__authErrorPermaLockAttemptDialogUnlockButton__'),
    tertiary: contact('__authErrorPermaLockAttemptDialogContactUsButton__'),
    isDismissible: true,
    testID: '__authErrorPermaLockAttemptDialog__',
  },
  causedTemporaryBlock: {
    title: 'authErrorDialogCausedTemporaryBlock',
    primary: unblock(),
    tertiary: ok('__authErrorCausedTempBlockDialogOkButton__'),
    testID: '__authErrorCausedTempBlockDialog__',
  },
  causedPermanentBlock: {
    title: 'authErrorDialogCausedPermanentBlock',
    primary: unblock('__authErrorCausedPermaBlockDialogUnblockButton__'),
    tertiary: contact('__authErrorCausedPermaBlockDialogContactUsButton__'),
    testID: '__authErrorCausedPermaBlockDialog__',
  },
  deviceLimit: {
    title: 'authErrorDialogDeviceLimit',
    primary: ok('__authErrorDeviceLimitDialogOkButton__'),
    testID: '__authErrorDeviceLimitDialog__',
  },
  unexpectedError: {
    title: 'errorCheckInternetConnection',
    primary: ok('__authErrorUnexpectedErrorDialogOkButton__'),
    testID: '__authErrorUnexpectedErrorDialog__',
  },
  errorOnOurSide: {
    title: 'errorOnOurSide',
    primary: ok('__authErrorOnOurSideDialogOkButton__'),
    testID: '__authErrorOnOurSideDialog__',
  },
  unexpectedTryAgain: {
    title: 'errorCheckInternetConnection',
    primary: { text: 'tryAgain', testID: '__authErrorUnexpectedErrorDialogOkButton__' },
    tertiary: {
      text: 'goBack',
      leadsTo: 'signIn',
      testID: '__authErrorUnexpectedErrorDialogGoBackButton__',
    },
    testID: '__authErrorUnexpectedErrorDialog__',
  },
  maximumAccountAllowed: {
    title: 'errorReachedMaximumAccountAllowed',
    primary: ok('__maximumAccountAllowedDialogOkButton__'),
    testID: '__maximumAccountAllowedDialog__',
  },
  userNotFound: {
    title: 'userNotFoundDialogTitle',
    primary: { text: 'iWantToRegister', leadsTo: 'signIn' },
    isDismissible: true,
  },
  insiderUserUsedForPublicAccount: {
    title: 'insiderForPublicUser',
    primary: { text: 'goBack', testID: '__showInsiderUserUsedForPublicAccountDialogButton_' },
    isDismissible: true,
    testID: '__showInsiderUserUsedForPublicAccountDialog_',
  },

  // Why someone did not get back into their account.
  identificationNotSent: {
    title: 'errorCheckInternetConnection',
    primary: ok('__SecondIdentifierCrossroadsErrorDialogOkButton__'),
    testID: '__SecondIdentifierCrossroadsErrorDialog__',
  },
  verificationUnknown: {
    title: 'errorCheckInternetConnection',
    primary: ok('__AuthenticateVerificationErrorDialogOkButton__'),
    testID: '__AuthenticateVerificationErrorDialog__',
  },
  invalidSecondId: {
    title: 'secondIdVerificationInvalidCredentials',
    primary: ok('__2ndIdVerificationInvalidCredentialsDialogOkButton__'),
  },
  blockedBySecondId: {
    title: 'secondIdVerificationBlocked',
    primary: ok('__2ndIdVerificationBlockedDialogButton_'),
    testID: '__2ndIdVerificationBlockedDialog_',
  },
  invalidAtSignIn: {
    title: 'secondIdVerificationInvalidCredentials',
    primary: ok('__SecondIdentifierInvalidCredentialsDialogOkButton__'),
  },
  blockedAtSignIn: {
    title: 'secondIdVerificationBlocked',
    primary: ok('__SecondIdentifierBlockedDialogButton_'),
    testID: '__SecondIdentifierBlockedDialog_',
  },
  tookTooLong: {
    title: 'tookTooLongTitle',
    body: 'tookTooLongText',
    primary: { text: 'startAgain', leadsTo: 'firstStep', testID: '__tookTooLongDialogButton__' },
  },
  invalidCredentials: {
    title: 'secondIdVerificationInvalidCredentials',
    primary: { text: 'tryAgain', testID: '__invalidIdentifierDialogTryAgainButton__' },
    tertiary: contact('__invalidIdentifierDialogContactUsButton__'),
    testID: '__invalidSecondIdDialog__',
  },
  unableToChangePhone: {
    title: 'changePhoneUnableDialogText',
    primary: contact('__unableToChangePhoneDialogContactUsButton__'),
    tertiary: {
      text: 'continueAsGuestButtonText',
      leadsTo: 'home',
      testID: '__unableToChangePhoneDialogContinueAsGuestButton__',
    },
    isDismissible: true,
    testID: '__unableToChangePhoneDialog__',
  },
  newPhoneSameAsCurrent: {
    title: 'newPhoneSameAsCurrentTitle',
    body: 'newPhoneSameAsCurrentBody',
    primary: { text: 'tryAgain' },
  },
  newPhoneTaken: { title: 'newPhoneTakenTitle', primary: { text: 'tryAgain' } },

  // Why a new password was not taken.
  noOldPassword: {
    title: 'setPassNoOldDialogText',
    primary: ok('__noOldPasswordDialogOkButton__'),
    testID: '__noOldPasswordDialog__',
  },
  noDateOfBirth: { title: 'setPasswordDateOfBirthDialog', primary: ok() },
  unqualifiedPassword: { title: 'pinPassDoesntMeetCriteria', primary: ok() },
  passwordNotSent: {
    title: 'errorCheckInternetConnection',
    primary: { text: 'tryAgain', testID: '__authErrorUnexpectedErrorDialogOkButton__' },
    tertiary: { text: 'goBack', testID: '__authErrorUnexpectedErrorDialogGoBackButton__' },
    testID: '__authErrorUnexpectedErrorDialog__',
  },
  dailyPasswordSetLimitReached: {
    title: 'resetPinPassLimitReached',
    primary: {
      text: 'goToHomepage',
      leadsTo: 'home',
      testID: '__dailyPasswordSetLimitReachedDialogHomepageButton__',
    },
    testID: '__dailyPasswordSetLimitReachedDialog__',
  },
  existingAccount: {
    title: 'existingAccountDialogTitle',
    primary: { text: 'login', leadsTo: 'signIn', testID: '__authErrorAlreadyUsedDialog_login_button__' },
    secondary: { text: 'forgotYourPassword', leadsTo: 'forgottenPassword' },
    tertiary: contact(),
    testID: '__authErrorAlreadyUsedDialog__',
  },

  // Why the last session ended.
  duplicateAccount: { title: 'duplicateAccountDialogTitle', primary: { text: 'login' }, tertiary: contact() },
  signedInOnOtherDevice: {
    title: 'logoutAnotherDeviceTitle',
    primary: ok('__logoutAnotherDeviceDialogOkButton__'),
    testID: '__logoutAnotherDeviceDialog__',
  },
  inactivityThresholdExceeded: { title: 'afterLogoutDialogTitle', primary: ok() },
  deletionFailed: { title: 'deletionFailedDialogTitle', primary: ok() },
  phoneUpdated: { title: 'phoneUpdatedDialogTitle', primary: { text: 'phoneUpdatedDialogButton' } },
} as const satisfies Record<string, AuthDialog>;

/**
 * Grows with the table: a new entry can be shown by name at once, and a removed one breaks the
 * type check wherever it is still named.
 */
export type AuthDialogName = keyof typeof authDialogs;
