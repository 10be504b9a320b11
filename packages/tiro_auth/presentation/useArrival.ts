import type { LogoutReason } from 'sarvo_auth';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import type { AuthLandingScreenArguments } from '../domain/screens.ts';
import type { AuthDialogName } from './dialogs/authDialogs.ts';
import { showAuthDialog } from './dialogs/showAuthDialog.tsx';

/** The other reasons are the customer's own, and need no explanation. */
const explanations: { readonly [R in LogoutReason]?: AuthDialogName } = {
  duplicateAccount: 'duplicateAccount',
  inactivityThresholdExceeded: 'inactivityThresholdExceeded',
  phoneUpdated: 'phoneUpdated',
  signedInOnOtherDevice: 'signedInOnOtherDevice',
  // Whoever is known to have deleted an account ends up elsewhere.
  userDisabling: 'deletionFailed',
};

/** Explains first why the last session ended, then lets the screen begin with the name that it was given, if any. */
export function useArrival(
  { logoutReason, prefilledUsername }: AuthLandingScreenArguments,
  onStart: (username: string | undefined) => void,
): void {
  const core = useSarvoCore();
  useOnOpened(async () => {
    const explanation = logoutReason && explanations[logoutReason];
    if (explanation) await showAuthDialog(core, explanation);
    onStart(logoutReason ? undefined : prefilledUsername);
  });
}
