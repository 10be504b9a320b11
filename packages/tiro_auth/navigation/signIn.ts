import type { LogoutReason } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { type AuthLandingScreenArguments, AuthScreens } from '../domain/screens.ts';

const entries = {
  byPhone: { ...AuthScreens.AuthenticationInitialScreen, routeName: 'authentication-initial' },
  byPassword: { ...AuthScreens.AuthLandingScreen, routeName: 'auth-landing' },
} as const;

/** The screen that signing in begins with: by phone number, or by user name and password. */
export function signInEntry({ di }: SarvoCore) {
  const isNew = di.get(IFeatureFlagRepository).isEnabledCached('f_85614_onboarding_v4');
  return isNew ? entries.byPhone : entries.byPassword;
}

/** Opens it above the current screen. */
export function navigateToSignInScreen(core: SarvoCore): void {
  void core.navigator.pushTyped(signInEntry(core));
}

/** Where a guest may also choose to register. */
export function navigateToAuthEntryPoint(core: SarvoCore): void {
  const entry = signInEntry(core);
  const hasCrossroads = core.di.get(IFeatureFlagRepository).isEnabledCached('f_68420_crossroads');
  const isOld = entry === entries.byPassword;
  void core.navigator.pushTyped(isOld && hasCrossroads ? AuthScreens.CrossroadsScreen : entry);
}

/**
 * Leaves the other screens for the one that signing in begins with. Where that is open already, those below it stay:
 * a guest can turn back to them. After a sign-out nothing stays.
 */
export function toAuthLandingReplace(core: SarvoCore, screenArguments?: AuthLandingScreenArguments): void {
  const { navigator } = core;
  const { stack } = navigator;
  const entry = signInEntry(core);
  const options = { arguments: screenArguments };
  const opened = stack.entries.findLastIndex(({ content }) => content.name === entry.routeName);
  if (opened < 0 || screenArguments?.logoutReason) {
    void navigator.pushAlone(entry, options);
    return;
  }
  const left = stack.entries.slice(opened);
  void navigator.pushTyped(entry, options);
  for (const other of left.toReversed()) stack.pop(other);
}

/** Leaves the other screens likewise, for a new account. Back leads to the sign-in. */
export function toRegistration(core: SarvoCore): void {
  toAuthLandingReplace(core);
  beginRegistration(core);
}

/** The same above the current screen, to which Back leads in the end. */
export function navigateToRegistration(core: SarvoCore): void {
  navigateToSignInScreen(core);
  beginRegistration(core);
}

function beginRegistration(core: SarvoCore): void {
  // A phone number begins both with the newer sign-in.
  if (signInEntry(core) === entries.byPassword)
    void core.navigator.pushTyped(AuthScreens.PhoneIdentificationScreen);
}

/** Signs the customer out, on a screen that says so. */
export function navigateToLogoutScreen({ navigator }: SarvoCore, reason: LogoutReason): void {
  void navigator.pushTyped(AuthScreens.LogoutScreen, { arguments: { reason } });
}
