export { TiroLoanOriginationUnified } from './TiroLoanOriginationUnified.ts';
