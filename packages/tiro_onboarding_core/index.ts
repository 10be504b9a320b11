export { TiroOnboardingCore } from './TiroOnboardingCore.ts';
