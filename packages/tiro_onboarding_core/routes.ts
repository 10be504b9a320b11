import { type SarvoRoute, screenRoute, screenType } from 'sarvo_core';

const screens = () => import('./screens.ts');

export const onboardingCoreRoutes: readonly SarvoRoute[] = [
  screenRoute(
    screenType('TiroOnboardingCore', 'OnboardingChooseLanguageScreen'),
    { routeName: 'onboarding_choose_langage', bussinesRouteName: 'onboarding_language_screen' },
    async () => (await screens()).OnboardingChooseLanguageScreen,
  ),
  screenRoute(
    screenType('TiroOnboardingCore', 'OnboardingLanguageSelectionScreen'),
    {
      routeName: 'onboarding_language_selection_screen',
      bussinesRouteName: 'onboarding_language_selection_screen',
    },
    async () => (await screens()).OnboardingLanguageSelectionScreen,
  ),
];
