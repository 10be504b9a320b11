export { TiroOnboarding } from './TiroOnboarding.ts';
