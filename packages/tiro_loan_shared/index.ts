export { L10nTiroLoanShared } from './l10n/L10nTiroLoanShared.ts';
