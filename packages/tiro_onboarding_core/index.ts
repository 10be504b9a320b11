export { OnboardingScreens } from './domain/OnboardingScreens.ts';
export { TiroOnboardingCore } from './TiroOnboardingCore.ts';
