export { L10nTiroPersonal } from './l10n/L10nTiroPersonal.ts';
