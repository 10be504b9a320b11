import type { AuthState, RedirectTo } from 'sarvo_auth';
import { waitAtMost } from 'sarvo_bloc';
import {
  fetchAhead,
  type NavigatorEntry,
  type PackageScreen,
  type SarvoCore,
  type ScreenType,
} from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { LocalizationBlocToken } from 'sarvo_localizations';
import { IAppLock } from 'sarvo_shared';
import {
  IAppStateRepository,
  IAppVersion,
  ICurrentUserRepository,
  IFeatureFlagRepository,
} from 'sarvo_shared_core';
import { AuthScreens, navigateToSignInScreen, signInEntry, toAuthLandingReplace } from 'tiro_auth';
import { Screens } from 'tiro_domain';
import { OnboardingScreens } from 'tiro_onboarding_core';
import type { StartProblem } from './showStartProblem.tsx';

interface Redirect {
  readonly core: SarvoCore;
  readonly splash: NavigatorEntry;
  readonly state: AuthState;
  /** Settles once the flag service has answered. */
  readonly newFlags: Promise<unknown>;
}

/** Where the splash makes room for the first screen. */
export const redirects: Record<RedirectTo, (redirect: Redirect) => void | Promise<void>> = {
  mainScreen: ({ core, splash }) => {
    const { navigator } = core;
    void navigator.pushReplacementTyped(Screens.MainScreen, { arguments: { tab: 'home' }, entry: splash });
    navigateToSignInScreen(core);
  },
  onboardingScreen: async ({ core, splash, newFlags }) => {
    // Every flag has a built-in value, so that nobody waits long for a new one. A slow phone has read code until now:
    // counted from the start, the answer would be too late before anybody could look at it.
    await waitAtMost(2000, newFlags);
    const { navigator } = core;
    void navigator.pushReplacementTyped(onboardingScreen(core), { entry: splash });
    // New customers read for a while.
    fetchAhead(() => navigator.prepare(Screens.MainScreen, signInEntry(core)));
  },
  signInScreen: ({ core, state }) => toAuthLandingReplace(core, { logoutReason: state.logoutReason }),
  // The shell opens these two.
  forceUpgrade: ({ core }) => core.di.get(IAppVersion).update(true),
  lockScreen: async ({ core, splash }) => {
    const { di, navigator } = core;
    // A start that took long may have locked the app by itself, which replaces nothing.
    if (await di.get(IAppLock).lockAtStart()) navigator.stack.pop(splash);
    else void navigator.toMainScreen();
  },
  unsupportedServices: ({ core }) => showProblem(core, 'unsupportedServices'),
  initializationFailed: ({ core }) => showProblem(core, 'initializationFailed'),
};

async function showProblem({ navigator }: SarvoCore, problem: StartProblem): Promise<void> {
  const { showStartProblem } = await import('./showStartProblem.tsx');
  await Messages.ready();
  showStartProblem(navigator, problem);
}

/** New customers choose a language where there is more than one. */
function onboardingScreen({ di }: SarvoCore): ScreenType<undefined, void> {
  const flags = di.get(IFeatureFlagRepository);
  const hasChoice = di.get(LocalizationBlocToken).state.supportedLocales.length > 1;
  if (!hasChoice || !flags.isEnabledCached('us_83651_onboarding_language_selection')) {
    return OnboardingScreens.OnboardingCarouselScreen;
  }
  return flags.isEnabledCached('us_80760_language_selection')
    ? OnboardingScreens.OnboardingLanguageSelectionScreen
    : OnboardingScreens.OnboardingChooseLanguageScreen;
}

/** What will most likely come first. */
export async function likelyScreens(core: SarvoCore): Promise<readonly PackageScreen[]> {
  const { di } = core;
  const currentUser = di.get(ICurrentUserRepository);
  const isFirstStart = (await di.get(IAppStateRepository).isFirstStart()).unwrapOr(true);
  // Who left the first pages unread is a guest by now, and does not see them again.
  if (isFirstStart && !(await currentUser.getCurrentUser())) return [onboardingScreen(core)];
  const isGuest = await currentUser.isCurrentUserAnonymous();
  // Guests are asked to sign in, above the main screen.
  return isGuest ? [signInEntry(core), Screens.MainScreen] : [AuthScreens.LockScreen];
}
