export { L10nTiroOnboarding } from './l10n/L10nTiroOnboarding.ts';
