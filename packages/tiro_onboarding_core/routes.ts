/*
 * Declares the routes of the two language screens. Both get their component through one dynamic
 * import of screens.ts, so the code of the screens is loaded when a route first asks for it.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { OnboardingScreens } from './domain/OnboardingScreens.ts';

const screens = () => import('./screens.ts');

export const onboardingCoreRoutes: readonly SarvoRoute[] = [
  screenRoute(
    OnboardingScreens.OnboardingChooseLanguageScreen,
    { routeName: 'onboarding_choose_langage', bussinesRouteName: 'onboarding_language_screen' },
    async () => (await screens()).OnboardingChooseLanguageScreen,
  ),
  screenRoute(
    OnboardingScreens.OnboardingLanguageSelectionScreen,
    {
      routeName: 'onboarding_language_selection_screen',
      bussinesRouteName: 'onboarding_language_selection_screen',
    },
    async () => (await screens()).OnboardingLanguageSelectionScreen,
  ),
];
