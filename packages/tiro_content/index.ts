export { L10nTiroContent } from './l10n/L10nTiroContent.ts';
export { TiroContent } from './TiroContent.ts';
