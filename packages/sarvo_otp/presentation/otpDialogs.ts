/*
 * Holds the wording and behaviour of each code dialog in one table and shows an entry by name.
 * showOtpDialog looks up the localised texts, waits for the notice to close, and acts on the
 * button press alone: it sends the entry's tracking event, if there is one, and goes home for
 * tryAgainTomorrow.
 */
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
  /** Whether Back and a tap beside it close it too: its button may only bring it back. */
  readonly dismissible?: boolean;
  /** Sent when the button is pressed. */
  readonly event?: OtpTrackingEvent;
  readonly testID?: string;
  readonly buttonTestID?: string;
}

/**
 * The const assertion keeps the literal keys, from which OtpDialogName is derived, while satisfies
 * checks each text name and event against OtpDialog.
 */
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
    dismissible: true,
  },
  unanswered: {
    title: 'otpUnansweredTitle',
    body: 'otpUnansweredText',
    button: 'tryAgain',
    dismissible: true,
  },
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

/** Tells what became of a code. The dialog for tomorrow leads home. Gives whether its button was pressed. */
export async function showOtpDialog(
  navigator: SarvoNavigator,
  name: OtpDialogName,
  track?: (event: OtpTrackingEvent) => void,
): Promise<boolean> {
  // Annotated as OtpDialog because the literal entries differ in shape; without it, fields that
  // some entries lack could not be destructured.
  const { title, body, button, event, dismissible = false, testID, buttonTestID }: OtpDialog = dialogs[name];
  const isConfirmed = await showNotice(navigator, {
    title: L10nSarvoOtp[title],
    text: body && L10nSarvoOtp[body],
    button: L10nSarvoOtp[button],
    dismissible,
    testID,
    buttonTestID,
  });
  // Leaving a dismissible dialog by Back gives false, so nothing is tracked and callers can tell
  // it from "try again".
  if (isConfirmed) {
    if (event) track?.(event);
    if (name === 'tryAgainTomorrow') void navigator.toMainScreen();
  }
  return isConfirmed;
}
