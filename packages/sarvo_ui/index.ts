export { L10nSarvoUi } from './l10n/L10nSarvoUi.ts';
