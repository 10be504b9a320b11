export { L10nTiroLoanSignature } from './l10n/L10nTiroLoanSignature.ts';
