export { L10nTiroRepayment } from './l10n/L10nTiroRepayment.ts';
