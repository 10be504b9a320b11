export { TiroRepayment } from './TiroRepayment.ts';
