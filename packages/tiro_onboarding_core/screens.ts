export { OnboardingChooseLanguageScreen } from './presentation/OnboardingChooseLanguageScreen.tsx';
export { OnboardingLanguageSelectionScreen } from './presentation/OnboardingLanguageSelectionScreen.tsx';
