export { TiroLoanSignature } from './TiroLoanSignature.ts';
