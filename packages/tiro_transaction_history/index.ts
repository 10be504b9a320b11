export { L10nTiroTransactionHistory } from './l10n/L10nTiroTransactionHistory.ts';
