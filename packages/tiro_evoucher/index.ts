export { TiroEVoucher } from './TiroEVoucher.ts';
