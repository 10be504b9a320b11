export { L10nTiroLoanOriginationUnified } from './l10n/L10nTiroLoanOriginationUnified.ts';
