export { L10nTiroEvoucher } from './l10n/L10nTiroEvoucher.ts';
