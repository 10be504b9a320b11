/*
 * Tells the customer how pairing went and leads to the matching end of the journey. Failures go
 * through explainPairingFailure and results through the followPairing table; where a dialog comes
 * first, the navigation waits for it. Some outcomes show a dialog and nothing more, which leaves
 * the customer on the form for another try.
 */
import type { VindarIdentifierPairingResult } from 'identityapi/pairing';
import type { VindarIdentifierPairingFailure } from 'sarvo_auth';
import type { NavigatorEntry, SarvoCore } from 'sarvo_core';
import { longDate } from 'sarvo_shared_core';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import {
  onAuthComplete,
  onContactUs,
  onDuplicateAccount,
  onSupportiveProcessFinished,
} from '../../navigation/journeyEnds.ts';
import { showAuthDialog } from '../dialogs/showAuthDialog.tsx';
import { choose } from './choose.tsx';

/** Tells why nothing could be paired. After too many wrong answers the journey is over for today. */
export async function explainPairingFailure(
  core: SarvoCore,
  failure: VindarIdentifierPairingFailure,
): Promise<void> {
  // Ends nothing, so the customer can try again. Past this line the failure is a lock, and
  // lockedUntil gives the date for the title.
  if (failure.case === 'unexpected') return void (await showAuthDialog(core, 'unexpectedError'));
  const isRead = await choose(core.navigator, {
    title: L10nTiroAuth.vindarPairingLockedDialog(longDate(failure.lockedUntil)),
    testID: '__vindarPairingLockedDialog__',
    primary: ['ok', L10nTiroAuth.okGotIt, '__vindarPairingLockedDialogButton__'],
    dismissible: false,
  });
  // The button gives 'ok', and a dialog closed in another way gives undefined, which leaves the
  // journey open.
  if (isRead) onSupportiveProcessFinished(core);
}

/**
 * Each outcome gets the same two arguments, so the caller needs no cases; most entries leave
 * `entry` out.
 */
type Explain = (core: SarvoCore, entry: NavigatorEntry) => Promise<void>;

/** What each answer of the contract system leads to. `entry` is the screen that asked. */
export const followPairing: Readonly<Record<VindarIdentifierPairingResult, Explain>> = {
  // Navigates nowhere: the form stays open behind the dialog for a corrected value.
  failed: async (core) => void (await showAuthDialog(core, 'invalidCredentials')),
  successfullyPaired: onAuthComplete,
  // The choice is not looked at, so pressing the button and dismissing the dialog both lead on.
  manualIdentificationStarted: async (core) => {
    await choose(core.navigator, {
      title: L10nTiroAuth.authManualDeduplicationStarted,
      testID: '__manualDeduplicationStartedDialog__',
      primary: ['ok', L10nTiroAuth.continueAsGuestButtonText, '__manualDeduplicationContinueAsGuestButton__'],
    });
    await onAuthComplete(core);
  },
  duplicateAccount: async (core, entry) => onDuplicateAccount(core, entry),
  // The customer returns to the form to give another identifier, so nothing follows the dialog.
  moreIdentifiersNeeded: async ({ navigator }) => {
    await choose(navigator, {
      title: L10nTiroAuth.vindarPairingMoreInfoDialog,
      testID: '__provideMoreInformationDialog__',
      primary: ['ok', L10nTiroAuth.provideMoreInformation, '__provideMoreInformationDialogButton__'],
    });
  },
  noIdentifiersLeft: async (core) => {
    const choice = await choose(core.navigator, {
      title: L10nTiroAuth.vindarPairingNoMoreIdLeftDialog,
      testID: '__noMoreIdLeftDialog__',
      primary: ['contacts', L10nTiroAuth.contactTarvel, '__contactUsDialogButton__'],
      tertiary: ['goOn', L10nTiroAuth.continueWithoutPairing, '__continueWithoutPairingDialogButton__'],
      dismissible: false,
    });
    // Whatever is not 'contacts' goes on without pairing, an undefined choice included, so the
    // customer doesn't get stuck on a form with nothing left to offer.
    if (choice === 'contacts') onContactUs(core);
    else await onAuthComplete(core);
  },
};

/** Asks whether the customer really wants to leave their contracts for later. */
export const askToPairLater = ({ navigator }: SarvoCore) =>
  choose(navigator, {
    title: L10nTiroAuth.pairLaterDialogTitle,
    testID: '__pairLaterDialog__',
    primary: ['now', L10nTiroAuth.pairLaterDialogPrimary, '__pairLaterDialog_PrimaryButton__'],
    secondary: ['later', L10nTiroAuth.pairLaterDialogSecodnary, '__pairLaterDialog_SecondaryButton__'],
    tertiary: ['never', L10nTiroAuth.pairLaterDialogTertiary, '__pairLaterDialog_TertiaryButton__'],
  });
