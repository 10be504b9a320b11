export { L10nTiroPayment } from './l10n/L10nTiroPayment.ts';
