export { L10nTiroInnovatrics } from './l10n/L10nTiroInnovatrics.ts';
