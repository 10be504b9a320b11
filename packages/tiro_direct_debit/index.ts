export { L10nTiroDirectDebit } from './l10n/L10nTiroDirectDebit.ts';
