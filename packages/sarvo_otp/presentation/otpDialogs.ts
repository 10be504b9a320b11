import type { SarvoNavigator } from 'sarvo_core';
import type { TextKey } from 'sarvo_l10n';
import { showNotice } from 'sarvo_ui';
import type { OtpTrackingEvent } from '../infrastructure/otpEvents.ts';
import { L10nSarvoOtp } from '../l10n/L10nSarvoOtp.ts';

type TextName = TextKey<typeof L10nSarvoOtp>;

interface OtpDialog {
  readonly title: TextName;
  readonly body?: TextName;
  readonly button: TextName;
  /** Sent when the button is pressed. */
  readonly event?: OtpTrackingEvent;
  readonly testID?: string;
  readonly buttonTestID?: string;
}

const dialogs = {
  incorrect: {
    title: 'otpIncorrectTitle',
    body: 'otpIncorrectText',
    button: 'tryAgain',
    event: 'otpErrorIncorrectView',
  },
  maxAttemptsReached: {
    title: 'otpWrongOoa',
    body: 'otpMaxAttemptsReached',
    button: 'okGotIt',
    event: 'otpOnErrorMaxAttempsGoToHomepageClick',
  },
  tryAgainTomorrow: { title: 'incorrectOtpBlockedDialog', button: 'goToHomePage' },
  temporarilyUnavailable: {
    title: 'otpTemporarilyUnavailableDialogTitle',
    button: 'okGotIt',
    testID: '__dialogOtpTemporarilyUnavailable__',
    buttonTestID: '__dialogOtpTemporarilyUnavailableButton__',
  },
  validityExpired: {
    title: 'otpValidityExpired',
    button: 'okGotIt',
    event: 'otpOnErrorOtpExpiredOkClick',
  },
  networkUnavailable: {
    title: 'networkUnavailableDialog',
    button: 'tryAgain',
    event: 'otpOnErrorUnavailableNetworkTryAgainClick',
  },
  unanswered: { title: 'otpUnansweredTitle', body: 'otpUnansweredText', button: 'tryAgain' },
  unexpected: { title: 'otpUnexpectedDialogTitle', button: 'okGotIt' },
  noPhoneNumber: { title: 'otpNoPhoneNumber', button: 'okGotIt' },
  notAccepted: {
    title: 'otpNotAccepted',
    button: 'okGotIt',
    testID: '__dialogOtpNotAccepted__',
    buttonTestID: '__dialogOtpNotAcceptedOkButton__',
  },
} as const satisfies Record<string, OtpDialog>;

export type OtpDialogName = keyof typeof dialogs;

/** Tells what became of a code. Only its button closes it; the one for tomorrow leads home. */
export async function showOtpDialog(
  navigator: SarvoNavigator,
  name: OtpDialogName,
  track?: (event: OtpTrackingEvent) => void,
): Promise<void> {
  const { title, body, button, event, testID, buttonTestID }: OtpDialog = dialogs[name];
  const isConfirmed = await showNotice(navigator, {
    title: L10nSarvoOtp[title],
    text: body && L10nSarvoOtp[body],
    button: L10nSarvoOtp[button],
    dismissible: false,
    testID,
    buttonTestID,
  });
  if (!isConfirmed) return;
  if (event) track?.(event);
  if (name === 'tryAgainTomorrow') void navigator.toMainScreen();
}
