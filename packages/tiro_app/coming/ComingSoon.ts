import { ChildPackage, lazyScreen, sarvoRoute } from 'sarvo_core';

/** Screens that others open already and whose packages are still to come. */
const screens = [
  ['TiroOnboarding', 'OnboardingCarouselScreen', 'onboarding_carousel'],
  ['TiroOnboardingCore', 'OnboardingLanguageSelectionScreen', 'onboarding_language_selection_screen'],
  ['TiroOnboardingCore', 'OnboardingChooseLanguageScreen', 'onboarding_choose_langage'],
  ['TiroAuth', 'AuthLandingScreen', 'auth_landing'],
  ['TiroAuth', 'AuthenticationInitialScreen', 'authentication_initial'],
  ['TiroAuth', 'LockScreen', 'lock_screen'],
  ['TiroHome', 'MainScreen', 'main_screen'],
] as const;

const comingScreen = lazyScreen(async () => (await import('./ComingScreen.tsx')).comingScreen);

/**
 * Shows a plain page for them. It stands last in the package list, so a package that brings
 * the real screen takes its place by being listed.
 */
export class ComingSoon extends ChildPackage {
  readonly name = 'ComingSoon';

  override get routes() {
    return screens.map(([module, type, routeName]) =>
      sarvoRoute({ module, type, routeName, child: comingScreen }),
    );
  }

  registerDependencies(): void {}
}
