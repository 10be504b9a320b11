import type { SarvoCore } from 'sarvo_core';
import { RecoveryScreens } from '../domain/recovery/screens.ts';
import { AuthScreens } from '../domain/screens.ts';
import { toAuthLandingReplace } from './signIn.ts';

/** Which journeys begin with, those first that may stand above others. */
const firstSteps = [
  AuthScreens.PinPassRecoveryEntryScreen,
  AuthScreens.UnblockAccountEntryScreen,
  AuthScreens.PhoneIdentificationScreen,
  AuthScreens.AuthenticationInitialScreen,
  AuthScreens.AuthLandingScreen,
];

/** The session of a journey is over: it begins anew, with what the customer typed there. */
export function toFirstStep(core: SarvoCore): void {
  const { navigator } = core;
  const { ChangePhoneEntryScreen, ChangePhoneNewPhoneScreen } = RecoveryScreens;
  // Who is signed in begins with the new number.
  const ofPhoneChange = [ChangePhoneEntryScreen, ChangePhoneNewPhoneScreen].find((it) =>
    navigator.isOpen(it),
  );
  if (ofPhoneChange) {
    navigator.popUntilFromPackage(ofPhoneChange);
    // It belongs to the session. The button for a new one stands below.
    navigator.pop();
    return;
  }
  const first = firstSteps.find((step) => navigator.isOpen(step));
  if (first) navigator.popUntilFromPackage(first);
  else toAuthLandingReplace(core);
}
