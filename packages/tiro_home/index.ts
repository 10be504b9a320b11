export { L10nTiroHome } from './l10n/L10nTiroHome.ts';
