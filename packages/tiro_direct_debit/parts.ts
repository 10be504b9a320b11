// For packages that lead here.

export { offersDirectDebit } from './infrastructure/mandate/offersDirectDebit.ts';
