import { lazyScreen, type SarvoRoute, sarvoRoute } from 'sarvo_core';

export const onboardingCoreRoutes: readonly SarvoRoute[] = [
  sarvoRoute({
    module: 'TiroOnboardingCore',
    type: 'OnboardingChooseLanguageScreen',
    routeName: 'onboarding_choose_langage',
    bussinesRouteName: 'onboarding_language_screen',
    child: lazyScreen(
      async () =>
        (await import('./presentation/OnboardingChooseLanguageScreen.tsx')).onboardingChooseLanguageScreen,
    ),
  }),
  sarvoRoute({
    module: 'TiroOnboardingCore',
    type: 'OnboardingLanguageSelectionScreen',
    routeName: 'onboarding_language_selection_screen',
    bussinesRouteName: 'onboarding_language_selection_screen',
    child: lazyScreen(
      async () =>
        (await import('./presentation/OnboardingLanguageSelectionScreen.tsx'))
          .onboardingLanguageSelectionScreen,
    ),
  }),
];
