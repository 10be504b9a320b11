import { NEVER } from 'rxjs';
import { ChildPackage, lazyScreen, type ServiceLocator, sarvoRoute } from 'sarvo_core';
import { IAppLock, IPushMessages } from 'sarvo_shared';
import { ComingLock } from './ComingLock.ts';

const plain = lazyScreen(async () => (await import('./ComingScreen.tsx')).comingScreen);
const home = lazyScreen(async () => (await import('./ComingHome.tsx')).comingHome);
const onboarding = lazyScreen(async () => (await import('./ComingOnboarding.tsx')).comingOnboarding);
const languages = lazyScreen(async () => (await import('./ComingLanguages.tsx')).comingLanguages);

/** Screens that others open already and whose packages are still to come. */
const screens = [
  ['TiroOnboarding', 'OnboardingCarouselScreen', 'onboarding_carousel', onboarding],
  [
    'TiroOnboardingCore',
    'OnboardingLanguageSelectionScreen',
    'onboarding_language_selection_screen',
    languages,
  ],
  ['TiroOnboardingCore', 'OnboardingChooseLanguageScreen', 'onboarding_choose_langage', languages],
  ['TiroAuth', 'AuthLandingScreen', 'auth-landing', plain],
  ['TiroAuth', 'AuthenticationInitialScreen', 'authentication-initial', plain],
  ['TiroAuth', 'LockScreen', 'lock_screen', plain],
  ['TiroAuth', 'LogoutScreen', 'logout', plain],
  ['TiroAuth', 'LogoutIndicationScreen', 'logout-indication', plain],
  ['TiroHome', 'MainScreen', 'home_screen', home],
] as const;

/**
 * Stands in for them, each in its plainest form. It is last in the package list, so a package that
 * brings the real thing takes its place by being listed.
 */
export class ComingSoon extends ChildPackage {
  readonly name = 'ComingSoon';

  override get routes() {
    return screens.map(([module, type, routeName, child]) => sarvoRoute({ module, type, routeName, child }));
  }

  registerDependencies(locator: ServiceLocator): void {
    if (!locator.isRegistered(IAppLock)) locator.registerSingleton(IAppLock, new ComingLock());
    if (!locator.isRegistered(IPushMessages)) {
      locator.registerSingleton(IPushMessages, { received: NEVER, tapped: NEVER });
    }
  }
}
