export { TiroDirectDebit } from './TiroDirectDebit.ts';
