import { AuthBlocToken, type AuthState } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { GlobalTrackingProperties } from 'sarvo_shared_core';
import { AuthScreens, IInsiderLogoutDialog, toAuthLandingReplace } from 'tiro_auth';
import { PersonalScreens } from 'tiro_personal_core';
import { goHome } from './goHome.ts';

/** Leads away from the screens of a customer whose session ends. */
export function followSession(core: SarvoCore): void {
  const { di, navigator } = core;
  di.get(AuthBlocToken).transitions.subscribe(({ previous, next }) => {
    const isLeaving = next.status === 'isLoading' && next.showLogoutIndication;
    if (isLeaving && !previous.showLogoutIndication) {
      navigator.stack.interruptions.next();
      void navigator.pushTyped(AuthScreens.LogoutIndicationScreen);
    }
    if (next.status === 'isCompleted' && next.redirectAfterLogout) leaveSession(core, next);
  });
}

function leaveSession(core: SarvoCore, state: AuthState): void {
  const { logoutReason, wasPreviousUserInsider, hasDeletionFailed } = state;
  const { di, navigator } = core;
  navigator.stack.interruptions.next();
  di.get(GlobalTrackingProperties).isInsider = false;
  if (wasPreviousUserInsider) setTimeout(() => di.getIfRegistered(IInsiderLogoutDialog)?.show(), 2000);
  if (logoutReason === 'guestLoginWhenLoggedIn') {
    goHome(navigator, { tab: 'home' });
  } else if (logoutReason === 'userDisabling' && !hasDeletionFailed) {
    void navigator.pushAlone(PersonalScreens.DisableUserSuccessScreen);
  } else {
    toAuthLandingReplace(core, { logoutReason });
  }
}
