/*
 * Decides where signing in begins and does the navigating for both signing in and signing out.
 * `replaceAllBySignIn` asks `signInEntry` for the screen at each call, so a changed flag counts
 * from the next call on. Neither navigating function hands back a promise: callers can't wait for
 * the screen or learn its result.
 */
import type { LogoutReason } from 'sarvo_auth';
import type { SarvoCore, ScreenArguments } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';

interface AuthLandingScreenArguments extends ScreenArguments {
  /** Explained to the customer when they arrive. */
  readonly logoutReason: LogoutReason | undefined;
}

interface LogoutScreenArguments extends ScreenArguments {
  readonly reason: LogoutReason;
}

/**
 * Both entries have the same three fields, so either can be spread into the navigator's call.
 */
const screens = {
  old: { package: 'TiroAuth', screen: 'AuthLandingScreen', routeName: 'auth-landing' },
  new: { package: 'TiroAuth', screen: 'AuthenticationInitialScreen', routeName: 'authentication-initial' },
} as const;

/** The screen that signing in begins with. */
export function signInEntry({ di }: SarvoCore) {
  return di.get(IFeatureFlagRepository).isEnabledCached('f_85614_onboarding_v4') ? screens.new : screens.old;
}

/** Leaves all other screens for it. */
export function replaceAllBySignIn(core: SarvoCore, logoutReason: LogoutReason | undefined): void {
  const entry = signInEntry(core);
  // The new entry screen gets these arguments too, although the type is named after the old one.
  const screenArguments: AuthLandingScreenArguments = { logoutReason };
  void core.navigator.pushNamedAndRemoveUntilFromPackage({
    ...entry,
    untilPackage: entry.package,
    untilScreen: entry.screen,
    arguments: screenArguments,
  });
}

/** Opens the screen that signs the customer out. */
export function signOut({ navigator }: SarvoCore, reason: LogoutReason): void {
  const screenArguments: LogoutScreenArguments = { reason };
  void navigator.pushFromPackage({ package: 'TiroAuth', screen: 'LogoutScreen', arguments: screenArguments });
}
