/*
 * Follows the auth state through a sign-out. While it loads, a pending deletion is looked up and,
 * if asked for, a page says that the customer is being signed out. Once it is completed with a
 * redirect, what the session left behind is cleared and one screen is chosen to replace the old
 * ones.
 */
import { AuthBlocToken, type AuthState } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { findDeletion } from 'sarvo_lock';
import { type Begun, BegunStoreToken } from 'sarvo_shared';
import { GlobalTrackingProperties } from 'sarvo_shared_core';
import { clearMessages } from 'sarvo_ui/frame';
import {
  AuthScreens,
  clearLegalLogData,
  IInsiderLogoutDialog,
  RegistrationLegalLogData,
  toAuthLandingReplace,
} from 'tiro_auth';
import { PersonalScreens } from 'tiro_personal_core';
import { goHome } from './goHome.ts';

/** Leads away from the screens of a customer whose session ends. */
export function followSession(core: SarvoCore): void {
  const { di, navigator } = core;
  // Shared between transitions: filled when loading begins, and handed to leaveSession when it is
  // completed.
  let deletion: Promise<Begun | undefined> = Promise.resolve(undefined);
  di.get(AuthBlocToken).transitions.subscribe(({ previous, next }) => {
    // Once the session is gone, nobody knows whose it was.
    if (next.status === 'isLoading' && previous.status !== 'isLoading') deletion = findDeletion(di);
    const isLeaving = next.status === 'isLoading' && next.showLogoutIndication;
    // Comparing with the state before pushes the page once, though several states may carry the
    // flag.
    if (isLeaving && !previous.showLogoutIndication) {
      navigator.stack.interruptions.next();
      void navigator.pushTyped(AuthScreens.LogoutIndicationScreen);
    }
    if (next.status === 'isCompleted' && next.redirectAfterLogout) void leaveSession(core, next, deletion);
  });
}

async function leaveSession(
  core: SarvoCore,
  state: AuthState,
  deletion: Promise<Begun | undefined>,
): Promise<void> {
  const { logoutReason, wasPreviousUserInsider, hasDeletionFailed } = state;
  const { di, navigator } = core;
  navigator.stack.interruptions.next();
  clearMessages();
  clearLegalLogData(di.get(RegistrationLegalLogData));
  di.get(GlobalTrackingProperties).isInsider = false;
  // Runs on its own timer, so the dialog comes whichever screen is chosen below.
  if (wasPreviousUserInsider) setTimeout(() => di.getIfRegistered(IInsiderLogoutDialog)?.show(), 2000);
  if (logoutReason === 'guestLoginWhenLoggedIn') {
    goHome(navigator, { tab: 'home' });
    return;
  }
  // Of whom the app was closed before the answer came, the back-end no longer knows the session.
  const unheard = logoutReason === 'tokenExpired' ? await deletion : undefined;
  // Forgotten once it is used here, so that it is not found again at a later sign-out.
  if (unheard) await di.get(BegunStoreToken).forget(unheard);
  // A 'userDisabling' whose deletion failed goes to the landing page, as does 'tokenExpired'
  // without a deletion found.
  if (unheard || (logoutReason === 'userDisabling' && !hasDeletionFailed)) {
    void navigator.pushAlone(PersonalScreens.DisableUserSuccessScreen);
  } else {
    toAuthLandingReplace(core, { logoutReason });
  }
}
