export { L10nTiroAuth } from './l10n/L10nTiroAuth.ts';
