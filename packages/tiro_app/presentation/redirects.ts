import type { AuthState, RedirectTo } from 'sarvo_auth';
import type { NavigatorEntry, SarvoCore } from 'sarvo_core';
import { LocalizationBlocToken } from 'sarvo_localizations';
import { IAppLock } from 'sarvo_shared';
import { IAppVersion, IFeatureFlagRepository } from 'sarvo_shared_core';
import { signInEntry, toAuthLandingReplace } from 'tiro_auth';
import type { MainScreenArguments } from 'tiro_domain';
import { showStartProblem } from './showStartProblem.tsx';

interface Redirect {
  readonly core: SarvoCore;
  readonly splash: NavigatorEntry;
  readonly state: AuthState;
}

/** Where the splash makes room for the first screen. */
export const redirects: Record<RedirectTo, (redirect: Redirect) => void> = {
  mainScreen: ({ core, splash }) => {
    const { navigator } = core;
    const screenArguments: MainScreenArguments = { tab: 'home' };
    void navigator.pushReplacementFromPackage({
      package: 'TiroHome',
      screen: 'MainScreen',
      arguments: screenArguments,
      entry: splash,
    });
    void navigator.pushFromPackage(signInEntry(core));
  },
  onboardingScreen: ({ core, splash }) =>
    void core.navigator.pushReplacement(onboardingPath(core), { entry: splash }),
  signInScreen: ({ core, state }) => toAuthLandingReplace(core, { logoutReason: state.logoutReason }),
  // The shell opens these two.
  forceUpgrade: ({ core }) => core.di.get(IAppVersion).update(true),
  lockScreen: ({ core }) => core.di.get(IAppLock).lock({ replaceCurrentScreen: true }),
  unsupportedServices: ({ core }) => showStartProblem(core.navigator, 'unsupportedServices'),
  initializationFailed: ({ core }) => showStartProblem(core.navigator, 'initializationFailed'),
};

/** New customers choose a language where there is more than one. */
function onboardingPath({ di }: SarvoCore): string {
  const flags = di.get(IFeatureFlagRepository);
  const hasChoice = di.get(LocalizationBlocToken).state.supportedLocales.length > 1;
  if (!hasChoice || !flags.isEnabledCached('us_83651_onboarding_language_selection')) {
    return 'tiro_onboarding/onboarding_carousel';
  }
  return flags.isEnabledCached('us_80760_language_selection')
    ? 'tiro_onboarding_core/onboarding_language_selection_screen'
    : 'tiro_onboarding_core/onboarding_choose_langage';
}
