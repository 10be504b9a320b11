// Written by `npm run l10n` from the catalogues beside it.
import { accessor, type Text } from 'sarvo_l10n';

/**
 * A text with a value to fill in is a method, the others are plain strings. The name of each
 * method must also stand in `operations` below.
 */
interface Messages {
  readonly goToHomePage: string;
  readonly iAccept: string;
  readonly incorrectOtpBlockedDialog: string;
  readonly networkUnavailableDialog: string;
  readonly okGotIt: string;
  readonly otpConsentDialog: string;
  /**
   * Labels the boxes of a fixed length too, not only the field for codes of differing length.
   */
  readonly otpDynamicLengthInputLabel: string;
  readonly otpEmailDescription: string;
  otpEmailPastNote(value1: Text): string;
  readonly otpEnterYourEmailOtp: string;
  readonly otpEnterYourPhoneOtp: string;
  readonly otpGenerateFailedHeadingSubtitle: string;
  readonly otpGenerateFailedHeadingTitle: string;
  /**
   * Stands on the button that leads home.
   */
  readonly otpGenerateFailedPrimaryButton: string;
  /**
   * Shown only where the caller can offer a contact.
   */
  readonly otpGenerateFailedSecondaryButton: string;
  readonly otpGenerateFailedTitle: string;
  readonly otpIncorrectText: string;
  readonly otpIncorrectTitle: string;
  readonly otpMaxAttemptsReached: string;
  readonly otpNoPhoneNumber: string;
  readonly otpNotAccepted: string;
  readonly otpOtpWrong: string;
  readonly otpPhoneEnterOtp: string;
  otpPhoneFutureNote(value1: Text): string;
  readonly otpPhoneHeading: string;
  readonly otpPhoneNoAccess: string;
  otpPhonePastNote(value1: Text): string;
  readonly otpPhoneResendButton: string;
  otpPhoneResendInButton(value1: Text): string;
  readonly otpSubmitButton: string;
  readonly otpTemporarilyUnavailableDialogTitle: string;
  /**
   * Gets the shortest length allowed, so a field for 4 to 8 digits passes 4.
   */
  otpTooShort(value1: Text): string;
  readonly otpUnansweredText: string;
  readonly otpUnansweredTitle: string;
  readonly otpUnexpectedDialogTitle: string;
  readonly otpValidityExpired: string;
  readonly otpWaitingSentEmail: string;
  readonly otpWrongOoa: string;
  readonly otpWrongTryAgain: string;
  readonly tryAgain: string;
}

/**
 * Components hand this to `useL10n` and read the texts from what it returns.
 */
export const L10nSarvoOtp = accessor<Messages>({
  package: 'sarvo_otp',
  operations: [
    'otpEmailPastNote',
    'otpPhoneFutureNote',
    'otpPhonePastNote',
    'otpPhoneResendInButton',
    'otpTooShort',
  ],
  catalogues: {
    // The import stands inside a function, so a catalogue is not loaded before its function is
    // called.
    vi_VN: () => import('./vi_VN.json'),
    // English has a catalogue for each country, so a change of wording may be due in the other
    // English ones too.
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
