export { L10nTiroUi } from './l10n/L10nTiroUi.ts';
