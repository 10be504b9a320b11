import { screenType } from 'sarvo_core';

/** What new customers may see first. */
export const OnboardingScreens = {
  OnboardingCarouselScreen: screenType('TiroOnboarding', 'OnboardingCarouselScreen'),
  OnboardingChooseLanguageScreen: screenType('TiroOnboardingCore', 'OnboardingChooseLanguageScreen'),
  OnboardingLanguageSelectionScreen: screenType('TiroOnboardingCore', 'OnboardingLanguageSelectionScreen'),
};
