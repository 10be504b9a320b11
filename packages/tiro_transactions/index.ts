export { L10nTiroTransactions } from './l10n/L10nTiroTransactions.ts';
