export { TiroTransactions } from './TiroTransactions.ts';
