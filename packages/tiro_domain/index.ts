export { L10nTiroDomain } from './l10n/L10nTiroDomain.ts';
