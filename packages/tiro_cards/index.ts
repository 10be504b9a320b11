export { L10nTiroCards } from './l10n/L10nTiroCards.ts';
